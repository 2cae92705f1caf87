import { RequestStore } from '@/app/rides/RequestStore';
import type { Request } from '@/domain/records/Request';
import { RequestCompletionAlerts } from '../RequestCompletionAlerts';

/**
 * Whoever has booked the ride just now, at the given estimate, is led back to book another. Anyone
 * else is told at home.
 */
export function onNoDriversAvailable(
  request: Request,
  selectedEstimateId: string | null,
  goBack: () => void,
  goHome: () => void,
): void {
  if (selectedEstimateId && selectedEstimateId === request.estimateId) {
    goBack();
    // Until the rider has read it, another alert may hide it, or the app be closed.
    RequestCompletionAlerts.showImmediateNDAAlert(() => RequestStore.stopAwaiting([request.id]));
  } else {
    goHome();
  }
}
