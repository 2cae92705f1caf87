import { showFailure } from '@/app/errors/showFailure';
import { st } from '@/app/texts/st';

/** For a press on an offer that has run out: it has booked nothing, and there are newer ones. */
export function tellOfferGone(): void {
  const { rideNoLongerAvailableTitle, rideNoLongerAvailableContent } = st.screens.request;
  showFailure(rideNoLongerAvailableTitle(), rideNoLongerAvailableContent());
}
