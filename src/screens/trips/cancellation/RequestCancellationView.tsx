import { cancelRequest } from '@/app/requests/rides';
import { RequestStore } from '@/app/rides/RequestStore';
import { RequestCancelledBy } from '@/domain/enumerations/RequestCancelledBy';
import type { RequestCancellationReason } from '@/domain/enumerations/RequestCancellationReason';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { Time } from '@/domain/time/Time';
import { TripCancellationView } from './TripCancellationView';

interface Props {
  requestId: string;
  onSuccessCallback: () => void;
}

export const RequestCancellationView = ({ requestId, onSuccessCallback }: Props) => {
  const handleCancel = async (reason: RequestCancellationReason, notes: string) => {
    const cancellation = { cancelledBy: RequestCancelledBy.Rider, reason, notes };
    const details = await cancelRequest(requestId, cancellation);
    await RequestStore.updateRequestOptimistically(requestId, {
      status: RequestStatus.Cancelled,
      // An empty answer is a yes, too.
      cancellationDetails: details || { ...cancellation, cancelledTs: Time.getNowTs() },
    });
    onSuccessCallback();
  };

  return <TripCancellationView onCancel={handleCancel} />;
};
