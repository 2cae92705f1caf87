import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TicketPurchaseOption } from '@/app/navigation/TicketPurchaseOption';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { st } from '@/app/texts/st';
import { PaymentMethodTypeConfigType } from '@/domain/enumerations/PaymentMethodTypeConfigType';
import type { TicketConfig } from '@/domain/records/TicketConfig';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import type { SelectRiderPaymentMethodParams } from '../../selecting/SelectRiderPaymentMethod';
import { getTranslationFromEnum } from '../getSegmentsFromEnum';
import { TicketSheet, type TicketSheetRef } from '../TicketSheet';
import { OutlineButton } from './OutlineButton';
import { TicketConfirmPurchase } from './TicketConfirmPurchase';
import type { TicketFormFields } from './TicketFormFields';
import { TicketGoToConfirmPurchaseButton } from './TicketGoToConfirmPurchaseButton';
import { TicketPurchaseInput } from './TicketPurchaseInput';

interface Props {
  isBuying: boolean;
  onPay: (configuration: TicketConfig, order: TicketFormFields, paymentMethodId: string) => void;
  handleNavigateSelectPaymentMethod: (params: SelectRiderPaymentMethodParams) => void;
}

const texts = st.screens.buyTickets;
const { TicketOption, ExpiryOption, RiderOption, Purchase } = TicketPurchaseOption;

export const TicketPurchaseViewComponent = observer(
  ({ isBuying, onPay, handleNavigateSelectPaymentMethod }: Props) => {
    const [formFields, setFormFields] = useState<TicketFormFields>({});
    const [openedOption, setOpenedOption] = useState<TicketPurchaseOption | null>(null);
    const choosers = useRef<TicketSheetRef>(null);
    const confirmation = useRef<TicketSheetRef>(null);

    const type = PaymentMethodTypeStore.ticketPaymentMethodType;
    if (type?.configType !== PaymentMethodTypeConfigType.Ticket) return null;

    const ticketConfiguration = type.config;
    const { ticketOptionName, expiryOptionName } = formFields;
    const riders = getRiderLines(formFields);

    const open = (option: TicketPurchaseOption) => {
      setOpenedOption(option);
      (option === Purchase ? confirmation : choosers).current?.open();
    };
    const handleClosed = () => setOpenedOption(null);

    return (
      <View style={styles.screen}>
        <ScrollView contentContainerStyle={styles.choosers}>
          <OutlineButton
            label={ticketOptionName ?? texts.ticketOptionLabel()}
            subLabel={ticketOptionName && texts.ticketOptionLabel()}
            onPress={() => open(TicketOption)}
            style={styles.chooser}
          />
          <OutlineButton
            label={expiryOptionName ?? texts.expiryOptionLabel()}
            subLabel={expiryOptionName && texts.expiryOptionLabel()}
            disabled={!ticketOptionName}
            onPress={() => open(ExpiryOption)}
            style={styles.chooser}
          />
          <OutlineButton
            label={riders || texts.riderOptionLabel()}
            subLabel={riders && texts.riderOptionLabel()}
            disabled={!ticketOptionName || !expiryOptionName}
            onPress={() => open(RiderOption)}
            style={styles.chooser}
          />
        </ScrollView>
        <TicketGoToConfirmPurchaseButton
          ticketConfiguration={ticketConfiguration}
          formFields={formFields}
          onPress={() => open(Purchase)}
        />
        <TicketSheet
          ref={choosers}
          height={0.6}
          onClosed={handleClosed}
          getHeader={() => <SheetHeader option={openedOption === Purchase ? null : openedOption} />}
        >
          <TicketPurchaseInput
            openedOption={openedOption}
            handleCloseBottomSheet={() => choosers.current?.close()}
            ticketConfiguration={ticketConfiguration}
            formFields={formFields}
            setFormFields={setFormFields}
          />
        </TicketSheet>
        <TicketSheet
          ref={confirmation}
          isBusy={isBuying}
          onClosed={handleClosed}
          getHeader={() => <SheetHeader option={openedOption === Purchase ? openedOption : null} />}
        >
          {openedOption === Purchase && (
            <TicketConfirmPurchase
              ticketConfiguration={ticketConfiguration}
              ticketFormFields={formFields}
              isBuying={isBuying}
              onPay={(paymentMethodId) => onPay(ticketConfiguration, formFields, paymentMethodId)}
              handleNavigateSelectPaymentMethod={handleNavigateSelectPaymentMethod}
            />
          )}
        </TicketSheet>
      </View>
    );
  },
);

/** "2 x Adult", a line for each kind of rider; empty without any. */
const getRiderLines = ({ riderOptionMap }: TicketFormFields): string =>
  [...(riderOptionMap ?? [])]
    .filter(([, count]) => count > 0)
    .map(([name, count]) => `${count} x ${name}`)
    .join('\n');

const SheetHeader = ({ option }: { option: TicketPurchaseOption | null }) => (
  <View style={styles.header}>
    <Text fontBold textCenter accessibilityRole="header">
      {option && getTranslationFromEnum('ticketPurchaseOptions', option)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  choosers: { gap: 16, padding: 16 },
  chooser: { minHeight: 80 },
  header: { padding: 16 },
});
