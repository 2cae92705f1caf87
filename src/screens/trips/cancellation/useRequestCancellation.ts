import { cancelRequest } from '@/app/requests/rides';
import { RequestStore } from '@/app/rides/RequestStore';
import { RequestCancelledBy } from '@/domain/enumerations/RequestCancelledBy';
import type { RequestCancellationReason } from '@/domain/enumerations/RequestCancellationReason';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { Time } from '@/domain/time/Time';

/** Gives the operation that cancels a ride and shows it as cancelled everywhere. */
export const useRequestCancellation =
  (requestId: string, onSuccessCallback: () => void) =>
  async (reason: RequestCancellationReason, notes: string): Promise<void> => {
    const cancellation = { cancelledBy: RequestCancelledBy.Rider, reason, notes };
    const details = await cancelRequest(requestId, cancellation);
    await RequestStore.updateRequestOptimistically(requestId, {
      status: RequestStatus.Cancelled,
      // An empty answer is a yes, too.
      cancellationDetails: details || { ...cancellation, cancelledTs: Time.getNowTs() },
    });
    onSuccessCallback();
  };
