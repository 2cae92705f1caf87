import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import { ConnectedAccountType } from '@/domain/enumerations/ConnectedAccountType';
import { PaymentProviderType } from '@/domain/enumerations/PaymentProviderType';
import type { TicketConfig } from '@/domain/records/TicketConfig';
import { useMethodId } from '../../methods/useMethodId';
import { ButtonWrapper } from '@/ui/buttons/ButtonWrapper';
import { DecisiveButton } from '@/ui/buttons/DecisiveButton';
import { Text } from '@/ui/text/Text';
import { RiderPaymentMethodHelper } from '../../methods/RiderPaymentMethodHelper';
import type { SelectRiderPaymentMethodParams } from '../../selecting/SelectRiderPaymentMethod';
import { getOrderRows, getOrderTotal } from './getOrderRows';
import { OutlineButton } from './OutlineButton';
import type { TicketFormFields } from './TicketFormFields';

interface Props {
  ticketConfiguration: TicketConfig;
  ticketFormFields: TicketFormFields;
  isBuying: boolean;
  onPay: (paymentMethodId: string) => void;
  handleNavigateSelectPaymentMethod: (params: SelectRiderPaymentMethodParams) => void;
}

const texts = st.components.confirmPurchase;

/** What the rider is about to buy, and with what they pay. */
export const TicketConfirmPurchase = observer(
  ({
    ticketConfiguration,
    ticketFormFields,
    isBuying,
    onPay,
    handleNavigateSelectPaymentMethod,
  }: Props) => {
    const [paymentMethodId, setPaymentMethodId] = useMethodId(
      ConnectedAccountType.Stripe,
      ConnectedAccountType.Wallet,
    );
    const { ticketOptionName, expiryOptionName } = ticketFormFields;
    const rows = getOrderRows(ticketConfiguration, ticketFormFields);

    return (
      <View style={styles.content}>
        <View style={styles.rows}>
          {rows.map(({ riderOptionName, count, cost }) => (
            <TicketSummaryRow
              key={riderOptionName}
              label={[ticketOptionName, expiryOptionName, riderOptionName].join(', ')}
              numTickets={count}
              cost={cost}
            />
          ))}
          <PaymentMethodButton
            paymentMethodId={paymentMethodId}
            disabled={isBuying}
            onPress={() =>
              handleNavigateSelectPaymentMethod({
                isCashEnabled: false,
                selectedPaymentMethodId: paymentMethodId,
                paymentMethodTypeRequired: [PaymentProviderType.Stripe, PaymentProviderType.Wallet],
                onPaymentMethodPress: setPaymentMethodId,
              })
            }
          />
        </View>
        <ButtonWrapper>
          <DecisiveButton
            title={texts.pay({ price: formatCost(getOrderTotal(rows)) })}
            disabled={!paymentMethodId || rows.length === 0}
            loading={isBuying}
            onPress={() => paymentMethodId && onPay(paymentMethodId)}
          />
        </ButtonWrapper>
      </View>
    );
  },
);

const TicketSummaryRow = ({
  label,
  numTickets,
  cost,
}: {
  label: string;
  numTickets: number;
  cost: number;
}) => (
  <View accessible style={styles.row}>
    <View style={styles.tickets}>
      <Text fontBold>{label}</Text>
      <Text
        variant="secondary"
        aria-label={st.screens.buyTickets.accessibilityNumberOfTickets({ count: numTickets })}
      >
        {`x ${numTickets}`}
      </Text>
    </View>
    <Text>{formatCost(cost)}</Text>
  </View>
);

const PaymentMethodButton = observer(
  ({
    paymentMethodId,
    disabled,
    onPress,
  }: {
    paymentMethodId: string | null;
    disabled: boolean;
    onPress: () => void;
  }) => {
    const method = PaymentMethodStore.getPaymentMethodById(paymentMethodId);
    return (
      <OutlineButton
        label={
          method
            ? RiderPaymentMethodHelper.getShortPaymentMethodName(method)
            : texts.changePaymentMethod()
        }
        leftIconProps={{ icon: 'credit-card', size: 24 }}
        rightIconProps={{ icon: 'chevron-right', size: 16 }}
        disabled={disabled}
        onPress={onPress}
      />
    );
  },
);

const formatCost = (cost: number): string =>
  CurrencyHelper.format(cost, AuthenticatorHelper.getOrganization().currency);

const styles = StyleSheet.create({
  content: { gap: 16 },
  rows: { gap: 16, paddingHorizontal: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  tickets: { flex: 1, gap: 4 },
});
