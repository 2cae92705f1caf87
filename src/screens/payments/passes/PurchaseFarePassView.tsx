/*
 * Shows a pass with its price and opens the sheet on which its purchase is confirmed. The sheet
 * gets texts and callbacks, and gives back the id of a payment method. With it `buy` goes through
 * `FarePassStore`, and the id of the new allocation travels on to `onPurchaseComplete`. The view
 * observes the store, so a refresh changes the card and the price.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { handleActionError } from '@/app/errors/handleActionError';
import { PaymentFailureType } from '@/app/payments/PaymentFailureType';
import { PaymentFlowHelper } from '@/app/payments/PaymentFlowHelper';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { st } from '@/app/texts/st';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import type { FarePass } from '@/domain/records/FarePass';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { ButtonWrapper } from '@/ui/buttons/ButtonWrapper';
import { Text } from '@/ui/text/Text';
import type { ConfirmPurchaseParams } from '../purchase/ConfirmPurchase';
import { FarePassCard } from './FarePassCard';
import { FarePassStore } from './FarePassStore';

interface Props {
  farePassId: string;
  onPurchaseComplete: (allocationId: string) => void;
  handleNavigateConfirmPurchase: (params: ConfirmPurchaseParams) => void;
}

const texts = st.screens.farePasses;

export const PurchaseFarePassView = observer(
  ({ farePassId, onPurchaseComplete, handleNavigateConfirmPurchase }: Props) => {
    // A refresh may have found that the pass is no longer sold. The header leads back.
    const farePass = FarePassStore.farePasses.get(farePassId);
    if (!farePass) return null;

    const { name, simpleTermsOfUse, termsOfUseUrl } = farePass;
    // The sheet outlasts a refresh: for a pass that is no longer sold, the platform says so.
    const getCurrent = () => FarePassStore.farePasses.get(farePassId) ?? farePass;
    // Looks the pass up at each call instead of keeping a text, so that the sheet can get the new
    // price after a refresh.
    const getPrice = () => {
      const { cost, currency } = getCurrent();
      return CurrencyHelper.format(cost, currency);
    };

    // Title and terms are fixed when the button is pressed, while the price and the pass to buy
    // are looked up later.
    const openConfirmation = () =>
      handleNavigateConfirmPurchase({
        title: name,
        terms: simpleTermsOfUse,
        termsUrl: termsOfUseUrl,
        confirmationText: texts.confirmation(),
        getPriceSubtitle: getPrice,
        // The boolean tells the sheet whether a pass was bought. The owner hears of the new
        // allocation before that.
        onPressPurchase: async (paymentMethodId) => {
          // Takes the pass from the same place as `getPrice`, so the amount sent follows a refresh
          // just as the price does.
          const allocationId = await buy(getCurrent(), paymentMethodId);
          if (allocationId) onPurchaseComplete(allocationId);
          return allocationId !== null;
        },
      });

    return (
      <View style={styles.screen}>
        <ScrollView contentContainerStyle={styles.content}>
          <FarePassCard farePass={farePass} />
          <Text s32 textCenter>
            {getPrice()}
          </Text>
        </ScrollView>
        <ButtonWrapper>
          <PrimaryButton title={texts.getPass()} onPress={openConfirmation} />
        </ButtonWrapper>
      </View>
    );
  },
);

/** Answers the id of the rider's new pass; null when there is none, which the rider has been told. */
async function buy(
  { id, cost, currency }: FarePass,
  paymentMethodId: string,
): Promise<string | null> {
  try {
    const paymentMethod = PaymentMethodStore.getPaymentMethodById(paymentMethodId);
    if (!paymentMethod) return null;

    const result = await FarePassStore.buyFarePass(id, cost, currency, paymentMethod);
    if (result.success) return result.value.id;

    // First the new price, then the word that it has changed.
    if (result.reason.type === PaymentFailureType.PriceChange) {
      // This doesn't reject, so the alert below comes even if the new price couldn't be fetched.
      await FarePassStore.updateFarePasses();
    }
    PaymentFlowHelper.throwPaymentFailureReasonAlert(result.reason);
  } catch (error) {
    // A purchase whose outcome is unknown rejects and ends up here. Like a failure with a reason,
    // it leads to null, so the view stays on the purchase.
    handleActionError(error);
  }
  return null;
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { padding: 16, gap: 24 },
});
