import type { GestureResponderEvent } from 'react-native';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import type { TicketConfig } from '@/domain/records/TicketConfig';
import { ButtonWrapper } from '@/ui/buttons/ButtonWrapper';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { countTickets, getOrderRows, getOrderTotal } from './getOrderRows';
import type { TicketFormFields } from './TicketFormFields';

interface Props {
  ticketConfiguration: TicketConfig;
  formFields: TicketFormFields;
  onPress: (press: GestureResponderEvent) => void;
}

const texts = st.screens.buyTickets;

export const TicketGoToConfirmPurchaseButton = ({
  ticketConfiguration,
  formFields,
  onPress,
}: Props) => {
  const rows = getOrderRows(ticketConfiguration, formFields);
  const count = countTickets(rows);
  const isComplete = !!formFields.ticketOptionName && !!formFields.expiryOptionName && count > 0;

  return (
    <ButtonWrapper>
      {isComplete ? (
        <PrimaryButton
          title={texts.buyTicketButtonWithDetailsLabel({ count })}
          subtitle={texts.buyTicketButtonWithDetailsSublabel({
            cost: CurrencyHelper.format(
              getOrderTotal(rows),
              AuthenticatorHelper.getOrganization().currency,
            ),
          })}
          onPressFrom={onPress}
        />
      ) : (
        <PrimaryButton disabled title={texts.buyTicketButton()} />
      )}
    </ButtonWrapper>
  );
};
