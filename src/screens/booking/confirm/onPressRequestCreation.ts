import { toJS } from 'mobx';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import type { EstimateStore } from '@/app/booking/EstimateStore';
import { isOfferOld } from '@/app/booking/offerAge';
import { tellOfferGone } from '@/app/booking/tellOfferGone';
import { captureError } from '@/app/errors/captureError';
import { handleActionError } from '@/app/errors/handleActionError';
import { showFailure } from '@/app/errors/showFailure';
import { PaymentFailureType } from '@/app/payments/PaymentFailureType';
import { PaymentFlowHelper } from '@/app/payments/PaymentFlowHelper';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { hasRideFailed } from '@/app/rides/hasRideFailed';
import { purchaseRequest } from '@/app/rides/purchaseRequest';
import { RequestStore } from '@/app/rides/RequestStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import type { Estimate } from '@/domain/records/Estimate';
import type { Request } from '@/domain/records/Request';
import { RequestPostBodyBuilder } from '../RequestPostBodyBuilder';

/** What the offer of a return trip starts from. */
export interface BookedRide {
  request: Request;
  estimate: Estimate;
  journey: null;
  userInput: null;
}

/**
 * Books and pays for the ride as it is chosen at the press, whatever estimates come in meanwhile,
 * and leads on to it. Never fails: the rider is told what went wrong and can press again.
 */
export async function onPressRequestCreation(
  selectedRideOptionId: string,
  estimateStore: EstimateStore,
  estimateInputStore: EstimateInputStore,
  onReturnTrip: (ride: BookedRide) => void,
  onHome: () => void,
  onActive: (estimateId: string) => void,
): Promise<void> {
  const estimate = estimateStore.getSelectedEstimate(selectedRideOptionId);
  const { estimateInput: input, estimateMetadataInput: answers } = estimateInputStore;
  if (!estimateStore.estimateServices || !input || !estimate) return;
  if (isOfferOld(estimate.id)) {
    await estimateStore.fetchEstimates(input).catch(captureError);
    // It may have been renewed under the same id.
    if (isOfferOld(estimate.id)) {
      return tellOldOffer(estimate, estimateStore.getSelectedEstimate(selectedRideOptionId));
    }
  }

  const isCurrent = AuthenticatorHelper.beginSession();
  try {
    const result = await purchase(input, estimate, answers);
    if (!isCurrent()) return;
    if (!result.success) {
      PaymentFlowHelper.throwPaymentFailureReasonAlert(result.reason);
      // The rider must see the new price before the next press.
      if (result.reason.type === PaymentFailureType.PriceChange) {
        estimateStore.fetchEstimates(input).catch(captureError);
      }
      return;
    }

    const request = result.value;
    AnalyticsHelper.track(EventName.RequestBooked, {
      estimateId: estimate.id,
      requestId: request.id,
      requestStatus: request.status,
    });
    // The rider reads so, and may choose anew from here.
    if (hasRideFailed(request)) return;
    if (RequestStore.activeRequest?.id === request.id) {
      onActive(estimate.id);
    } else {
      onHome();
      onReturnTrip({
        request: toJS(request),
        estimate: toJS(estimate),
        journey: null,
        userInput: null,
      });
    }
    estimateInputStore.resetMetadata();
  } catch (error) {
    handleActionError(error);
  }
}

/** The rider must see the new offer before the next press. Without one there is nothing to press any more. */
function tellOldOffer(pressed: Estimate, current: Estimate | null): void {
  if (current === pressed) {
    showFailure(st.helpers.errorHelpers.generalAlertTitle(), st.errors.networkError());
  } else if (current) tellOfferGone();
}

function purchase(input: EstimateInput, estimate: Estimate, answers: Answers) {
  const { total: amount, currency } = estimate.fare;
  return purchaseRequest(
    PaymentMethodStore.getPaymentMethodById(input.paymentMethodId),
    { amount, currency },
    RequestPostBodyBuilder.build(input, estimate, answers),
    input.requestedPickupTs || input.requestedDropoffTs ? estimate.estimatedPickupTime.ts : null,
  );
}
type Answers = EstimateInputStore['estimateMetadataInput'];
