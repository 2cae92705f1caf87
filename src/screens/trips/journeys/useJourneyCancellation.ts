import { handleSilently } from '@/app/errors/handleSilently';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { cancelJourney } from '@/app/requests/journeys';
import { RequestStore } from '@/app/rides/RequestStore';
import { RequestCancelledBy } from '@/domain/enumerations/RequestCancelledBy';
import type { RequestCancellationReason } from '@/domain/enumerations/RequestCancellationReason';

/** Gives the operation that cancels a journey with its rides. */
export const useJourneyCancellation =
  (journeyId: string, onSuccessCallback: () => void) =>
  async (cancellationReason: RequestCancellationReason, notes: string): Promise<void> => {
    const cancelledBy = RequestCancelledBy.Rider;
    await cancelJourney(journeyId, { cancelledBy, cancellationReason, ...(notes && { notes }) });
    // A journey ahead may be cancelled while another one is under way.
    if (JourneyStore.activeJourney?.id === journeyId) JourneyStore.setActiveJourney(null);
    // Its rides are cancelled, too: home must not tell them as coming.
    RequestStore.refreshData().catch(handleSilently);
    onSuccessCallback();
  };
