import type { EstimateInput } from '@/app/booking/EstimateInput';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import {
  type PaymentIcon,
  RequestPaymentMethodHelper,
} from '@/app/payments/RequestPaymentMethodHelper';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import type { EstimateService } from '@/domain/records/EstimateService';
import { FareSemantics, type FareTarget } from '@/domain/rules/FareSemantics';
import { PaymentMethodUtils } from '@/domain/rules/PaymentMethodUtils';
import { RiderPaymentMethodHelper } from '@/screens/payments/methods/RiderPaymentMethodHelper';
import { FareRenderer } from '../fares/FareRenderer';

const texts = st.helpers.payment;
const pickerTexts = st.screens.selectPaymentMethod;

interface PaymentMethodInfo {
  title: string;
  icon: PaymentIcon;
  /** False: this choice won't do for the service. */
  isAllowedToProceed: boolean;
}

interface Trip {
  input: EstimateInput;
  service: EstimateService | null;
  estimate: FareTarget | null;
  isJourneySelected: boolean;
}

/** How the ride will be paid, as its button tells it. The first rule that applies counts. */
export function getPaymentMethodInfo({
  input,
  service,
  estimate,
  isJourneySelected,
}: Trip): PaymentMethodInfo {
  if (isJourneySelected) return proceed(texts.payInVehicle(), 'car-bus');

  const method = PaymentMethodStore.getPaymentMethodById(input.paymentMethodId ?? '');
  const type = PaymentMethodTypeStore.getPaymentMethodType(input.paymentMethodTypeId ?? '');
  const icon = RequestPaymentMethodHelper.getPaymentMethodTypeIcon(
    type ?? PaymentMethodTypeStore.getPaymentMethodType(method?.paymentMethodTypeId ?? ''),
  );
  const isOptional = hasFlag(FeatureFlag.AllowBookingWithoutPaymentMethod);
  // Whoever pays the driver can tip them, too: nothing is missing then.
  const isPaidToDriver = !method && !!service?.serviceIsCashEnabled;
  const isTippingEnabled = !!service?.serviceIsTippingEnabled && !isPaidToDriver;
  const isRequired =
    isTippingEnabled ||
    (!isOptional &&
      !!service &&
      RequestPaymentMethodHelper.isPaymentMethodRequiredForService(service));

  if (estimate?.fare.cost === 0) return proceed(texts.free(), icon);
  if (isRequired && !method) {
    const isMissing = PaymentMethodStore.paymentMethods.length === 0;
    return warn(isMissing ? pickerTexts.missing() : (type?.name ?? pickerTexts.select()), icon);
  }
  if (estimate && !FareSemantics.requiresPayment(estimate) && FareSemantics.hasDiscount(estimate)) {
    const title = isOptional
      ? (type?.name ?? pickerTexts.select())
      : FareRenderer.renderZeroFare(estimate);
    return proceed(title, icon);
  }
  if (isTippingEnabled && !(method && PaymentMethodUtils.isTippingSupported(method.brand))) {
    return warn(st.screens.paymentMethods.notAvailable(), icon);
  }

  const areTypesOffered = hasFlag(FeatureFlag.PaymentMethodTypesInDodudEru);
  if (method && !areTypesOffered) {
    return proceed(RiderPaymentMethodHelper.getShortPaymentMethodName(method), 'credit-card');
  }
  if (method) {
    const isEnabled =
      !service || RequestPaymentMethodHelper.isPaymentMethodEnabledForService(method.id, service);
    const title = RequestPaymentMethodHelper.getPaymentMethodName(method);
    return isEnabled ? proceed(title, icon) : warn(title, icon);
  }
  if (type && areTypesOffered) {
    const isEnabled =
      !service || RequestPaymentMethodHelper.isPaymentMethodTypeEnabledForService(type.id, service);
    return isEnabled ? proceed(type.name, icon) : warn(type.name, icon);
  }
  return proceed(texts.payInVehicle(), icon);
}

const hasFlag = (flag: FeatureFlag) => AuthenticatorHelper.hasFeatureFlag(flag);

const proceed = (title: string, icon: PaymentIcon) => ({ title, icon, isAllowedToProceed: true });

const warn = (title: string, icon: PaymentIcon) => ({ title, icon, isAllowedToProceed: false });
