import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { type GestureResponderEvent, ScrollView, StyleSheet, View } from 'react-native';
import { TicketPurchaseOption } from '@/app/navigation/TicketPurchaseOption';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { st } from '@/app/texts/st';
import { PaymentMethodTypeConfigType } from '@/domain/enumerations/PaymentMethodTypeConfigType';
import type { TicketConfig } from '@/domain/records/TicketConfig';
import { useReadingStart } from '@/ui/navigation/useReadingStart';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import type { SelectRiderPaymentMethodParams } from '../../selecting/SelectRiderPaymentMethod';
import { getTranslationFromEnum } from '../getSegmentsFromEnum';
import { TicketSheet, type TicketSheetRef } from '../TicketSheet';
import { getOrderRows } from './getOrderRows';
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
    const riders = getOrderRows(ticketConfiguration, formFields)
      .map(({ count, riderOptionName }) => `${count} x ${riderOptionName}`)
      .join('\n');

    // Touches reach the screen behind an open sheet.
    const openChooser = (option: TicketPurchaseOption, press: GestureResponderEvent) => {
      if (isBuying) return;
      setOpenedOption(option);
      confirmation.current?.close();
      choosers.current?.open(press);
    };
    const openConfirmation = (press: GestureResponderEvent) => {
      if (isBuying) return;
      choosers.current?.close();
      confirmation.current?.open(press);
    };

    return (
      <View style={styles.screen}>
        <ScrollView contentContainerStyle={styles.choosers}>
          <OutlineButton
            label={ticketOptionName ?? texts.ticketOptionLabel()}
            subLabel={ticketOptionName && texts.ticketOptionLabel()}
            onPress={(press) => openChooser(TicketOption, press)}
            style={styles.chooser}
          />
          <OutlineButton
            label={expiryOptionName ?? texts.expiryOptionLabel()}
            subLabel={expiryOptionName && texts.expiryOptionLabel()}
            disabled={!ticketOptionName}
            onPress={(press) => openChooser(ExpiryOption, press)}
            style={styles.chooser}
          />
          <OutlineButton
            label={riders || texts.riderOptionLabel()}
            subLabel={riders && texts.riderOptionLabel()}
            disabled={!ticketOptionName || !expiryOptionName}
            onPress={(press) => openChooser(RiderOption, press)}
            style={styles.chooser}
          />
        </ScrollView>
        <TicketGoToConfirmPurchaseButton
          ticketConfiguration={ticketConfiguration}
          formFields={formFields}
          onPress={openConfirmation}
        />
        <TicketSheet
          ref={choosers}
          height={0.6}
          onClosed={() => setOpenedOption(null)}
          getHeader={() => <SheetHeader option={openedOption} />}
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
          getHeader={() => <SheetHeader option={Purchase} />}
        >
          <TicketConfirmPurchase
            ticketConfiguration={ticketConfiguration}
            ticketFormFields={formFields}
            isBuying={isBuying}
            onPay={(paymentMethodId) => onPay(ticketConfiguration, formFields, paymentMethodId)}
            handleNavigateSelectPaymentMethod={handleNavigateSelectPaymentMethod}
          />
        </TicketSheet>
      </View>
    );
  },
);

const SheetHeader = ({ option }: { option: TicketPurchaseOption | null }) => (
  <View style={styles.header}>
    <Text ref={useReadingStart()} fontBold textCenter accessibilityRole="header">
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
