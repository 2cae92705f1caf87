import { showFailure } from '@/app/errors/showFailure';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import {
  type PaymentSelection,
  RequestPaymentMethodHelper,
  type ServicePaymentRules,
} from '@/app/payments/RequestPaymentMethodHelper';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import type { Fare } from '@/domain/records/Fare';

const texts = st.screens.estimates;

/** Whether the ride can be paid for as the rider has chosen. If it can't, the rider is told. */
export function triggerPaymentMethodValidation(
  service: ServicePaymentRules,
  fareTarget: { fare: Pick<Fare, 'cost' | 'total'> } | null | undefined,
  selection: Partial<PaymentSelection>,
): boolean {
  if (fareTarget?.fare.cost === 0) return true;

  if (isPaymentMethodMissing(service, selection)) {
    if (fareTarget?.fare.total === 0) {
      showFailure(
        texts.selectPaymentMethodDiscountedFare(),
        texts.selectPaymentMethodDiscountedFareBody(),
      );
    } else {
      askForPaymentMethod();
    }
    return false;
  }

  if (isSelectionAccepted(service, selection)) return true;
  askForPaymentMethod();
  return false;
}

const askForPaymentMethod = () =>
  showFailure(texts.selectPaymentMethodAlertTitle(), texts.selectPaymentMethodAlertMessage());

const isPaymentMethodMissing = (
  service: ServicePaymentRules,
  { paymentMethodId }: Partial<PaymentSelection>,
): boolean =>
  // One that was removed since it was chosen pays for nothing.
  !PaymentMethodStore.getPaymentMethodById(paymentMethodId) &&
  RequestPaymentMethodHelper.isPaymentMethodRequiredForService(service) &&
  !AuthenticatorHelper.hasFeatureFlag(FeatureFlag.AllowBookingWithoutPaymentMethod);

function isSelectionAccepted(
  service: ServicePaymentRules,
  { paymentMethodId, paymentMethodTypeId }: Partial<PaymentSelection>,
): boolean {
  if (!AuthenticatorHelper.hasFeatureFlag(FeatureFlag.PaymentMethodTypesInDodudEru)) return true;

  const { isPaymentMethodEnabledForService, isPaymentMethodTypeEnabledForService } =
    RequestPaymentMethodHelper;
  return (
    (!paymentMethodId || isPaymentMethodEnabledForService(paymentMethodId, service)) &&
    (!paymentMethodTypeId || isPaymentMethodTypeEnabledForService(paymentMethodTypeId, service))
  );
}
