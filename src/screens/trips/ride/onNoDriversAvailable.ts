import type { Request } from '@/domain/records/Request';
import { RequestCompletionAlerts } from '../RequestCompletionAlerts';
import { getRideTs } from './getRideTs';

/** Whoever has booked the ride just now, at the given estimate, is led back to book another. */
export function onNoDriversAvailable(
  request: Request,
  selectedEstimateId: string | null,
  goBack: () => void,
  goHome: () => void,
): void {
  if (selectedEstimateId && selectedEstimateId === request.estimateId) {
    goBack();
    RequestCompletionAlerts.showImmediateNDAAlert();
  } else {
    goHome();
    RequestCompletionAlerts.showNDAAlert(getRideTs(request));
  }
}
