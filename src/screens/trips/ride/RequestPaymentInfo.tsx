import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { RequestPaymentMethodHelper } from '@/app/payments/RequestPaymentMethodHelper';
import { st } from '@/app/texts/st';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import type { PaymentMethodType } from '@/domain/records/PaymentMethodType';
import type { Request } from '@/domain/records/Request';
import { FareSemantics } from '@/domain/rules/FareSemantics';
import { FareRenderer } from '@/screens/booking/fares/FareRenderer';
import { RequestPurchaseButton } from '@/screens/payments/selecting/RequestPurchaseButton';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { TextButton } from '@/ui/buttons/TextButton';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { RequestCardSection } from './RequestCardSection';

interface Props {
  request: Request;
  handleNavigateDiscountDetails: () => void;
}

/** What the ride costs and how it is paid. */
export const RequestPaymentInfo = observer(({ request, handleNavigateDiscountDetails }: Props) => {
  const { fare, paymentMethodTypeId } = request;
  const paymentMethodType =
    paymentMethodTypeId && PaymentMethodTypeStore.getPaymentMethodType(paymentMethodTypeId);
  const methodName = getMethodName(request);

  return (
    <RequestCardSection label={st.components.requestCard.paymentInfo.paymentLabel()}>
      <View style={styles.price}>
        <Text>
          {FareSemantics.requiresPayment(request)
            ? FareRenderer.renderPriceAmount(request)
            : FareRenderer.renderZeroFare(request)}
        </Text>
        {FareSemantics.hasDiscount(request) && (
          <TextButton
            role="button"
            text={CurrencyHelper.format(fare.cost, fare.currency)}
            textStyle={styles.fullPrice}
            containerStyle={styles.discount}
            rightIconProps={{ icon: 'info-circle', size: 16, color: colors.gray70 }}
            accessibilityLabel={st.screens.discountDetails.discountInfoButton()}
            testPropertyKey="discount"
            onPress={handleNavigateDiscountDetails}
          />
        )}
      </View>
      {FareSemantics.requiresPayment(request) && !!methodName && (
        <Text variant="secondary">{methodName}</Text>
      )}
      {paymentMethodType && <Purchase type={paymentMethodType} />}
    </RequestCardSection>
  );
});

const Purchase = ({ type }: { type: PaymentMethodType }) => {
  const { description, purchaseButtonEnabled, purchaseButtonText, purchaseButtonLink } = type;
  if (!purchaseButtonEnabled || !purchaseButtonText || !purchaseButtonLink) return null;

  return (
    <View style={styles.purchase}>
      {!!description && (
        <View style={styles.description}>
          <FontAwesomeIconWrapper icon="info-circle" size={16} color={colors.gray70} />
          <Text variant="smSecondary" flex1>
            {description}
          </Text>
        </View>
      )}
      <RequestPurchaseButton
        purchaseButtonLink={purchaseButtonLink}
        purchaseButtonText={purchaseButtonText}
      />
    </View>
  );
};

/** Null when the ride is paid with a method that isn't known here, so that nobody pays twice. */
function getMethodName(request: Request): string | null {
  const { paymentMethodId, paymentMethodTypeId, chargeId } = request;
  const method = paymentMethodId && PaymentMethodStore.getPaymentMethodById(paymentMethodId);
  if (method) return RequestPaymentMethodHelper.getPaymentMethodName(method);

  const type =
    paymentMethodTypeId && PaymentMethodTypeStore.getPaymentMethodType(paymentMethodTypeId);
  if (type) return type.name;
  return paymentMethodId || chargeId ? null : st.helpers.payment.payInVehicle();
}

const styles = StyleSheet.create({
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  fullPrice: { marginRight: 4, color: colors.gray70, textDecorationLine: 'line-through' },
  discount: { flexDirection: 'row' },
  purchase: { gap: 12, marginTop: 12 },
  description: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
