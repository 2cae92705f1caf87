/*
 * Joins the cancellation form to the operation that cancels the ride with the given id.
 */
import { TripCancellationView } from './TripCancellationView';
import { useRequestCancellation } from './useRequestCancellation';

interface Props {
  requestId: string;
  onSuccessCallback: () => void;
}

export const RequestCancellationView = ({ requestId, onSuccessCallback }: Props) => (
  <TripCancellationView onCancel={useRequestCancellation(requestId, onSuccessCallback)} />
);
