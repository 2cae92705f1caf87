import { TripCancellationView } from '../cancellation/TripCancellationView';
import { useJourneyCancellation } from './useJourneyCancellation';

interface Props {
  journeyId: string;
  onSuccessCallback: () => void;
}

export const JourneyCancellationView = ({ journeyId, onSuccessCallback }: Props) => (
  <TripCancellationView onCancel={useJourneyCancellation(journeyId, onSuccessCallback)} />
);
