import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { st } from '@/app/texts/st';
import { ConnectedAccountType } from '@/domain/enumerations/ConnectedAccountType';
import { PaymentProviderType } from '@/domain/enumerations/PaymentProviderType';
import { useMethodId } from '../methods/useMethodId';
import { DecisiveButton } from '@/ui/buttons/DecisiveButton';
import { ConfirmationModalViewMode } from '@/ui/confirmation/ConfirmationModalViewMode';
import { showConfirmation } from '@/ui/confirmation/showConfirmation';
import { TextButton } from '@/ui/buttons/TextButton';
import { CloseButton } from '@/ui/navigation/CloseButton';
import { useAction } from '@/ui/state/useAction';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { RiderPaymentMethodHelper } from '../methods/RiderPaymentMethodHelper';
import type { SelectRiderPaymentMethodParams } from '../selecting/SelectRiderPaymentMethod';
import type { ConfirmPurchaseParams } from './ConfirmPurchase';
import { Lightbox } from './Lightbox';

type Props = ConfirmPurchaseParams & {
  handleDismiss: () => void;
  handleNavigateSelectPaymentMethod: (params: SelectRiderPaymentMethodParams) => void;
  handleNavigateWebView: (link: { uri: string }) => void;
};

const texts = st.components.confirmPurchase;

export const ConfirmPurchaseView = observer(
  ({
    title,
    getPriceSubtitle,
    terms,
    termsUrl,
    confirmationText,
    onPressPurchase,
    handleDismiss,
    handleNavigateSelectPaymentMethod,
    handleNavigateWebView,
  }: Props) => {
    const [chosenId, setChosenId] = useMethodId(ConnectedAccountType.Stripe);
    // The card may have been removed since, as the list of cards tells that opens over the sheet.
    const method = PaymentMethodStore.getPaymentMethodById(chosenId);
    const { bottom } = useSafeAreaInsets();

    const { isRunning: isBuying, run: buy } = useAction(async (paymentMethodId: string) => {
      if (!(await onPressPurchase(paymentMethodId))) return;
      await showConfirmation({ text: confirmationText, viewMode: ConfirmationModalViewMode.FULL });
      handleDismiss();
    });

    const selectMethod = () => {
      // What is being paid with can't change any more.
      if (isBuying) return;
      handleNavigateSelectPaymentMethod({
        isCashEnabled: false,
        selectedPaymentMethodId: chosenId,
        onPaymentMethodPress: setChosenId,
        paymentMethodTypeRequired: [PaymentProviderType.Stripe],
      });
    };

    return (
      <Lightbox onExit={handleDismiss}>
        {/* The screen ends above the phone's own bar; the card fills the strip behind it too. */}
        <View style={[styles.card, { marginBottom: -bottom, paddingBottom: bottom + 16 }]}>
          <ScrollView
            alwaysBounceVertical={false}
            style={styles.scroll}
            contentContainerStyle={styles.content}
          >
            <View style={styles.header}>
              <Text variant="title" accessibilityRole="header" style={styles.title}>
                {title}
              </Text>
              <CloseButton onPress={handleDismiss} />
            </View>
            <Text s32>{getPriceSubtitle()}</Text>

            <View style={styles.payment}>
              {method && (
                <Text flex1>{RiderPaymentMethodHelper.getShortPaymentMethodName(method)}</Text>
              )}
              <TextButton
                text={method ? texts.changePaymentMethod() : st.screens.addPaymentMethod.title()}
                textVariant="interactive"
                role="button"
                onPress={selectMethod}
              />
            </View>

            <View>
              <Text variant="smSecondary">{terms}</Text>
              <TextButton
                text={texts.termsLinkText()}
                textVariant="smInteractive"
                onPress={() => termsUrl && handleNavigateWebView({ uri: termsUrl })}
              />
            </View>
          </ScrollView>
          <DecisiveButton
            paddingHorizontal
            testID="confirmPurchase"
            title={texts.buy()}
            disabled={!method}
            loading={isBuying}
            onPress={() => method && void buy(method.id)}
          />
        </View>
      </Lightbox>
    );
  },
);

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.white,
  },
  scroll: { flexGrow: 0, marginBottom: 12 },
  content: { padding: 16, paddingBottom: 4, gap: 16 },
  header: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
  // Its first line stands beside the cross.
  title: { maxWidth: '80%', flexShrink: 1, marginTop: 8 },
  payment: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.borderGray,
  },
});
