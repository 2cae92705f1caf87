import { observer } from 'mobx-react-lite';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { answerForRides } from '@/app/journeys/legAnswers';
import type { Answers } from '@/screens/booking/questions/RequestCustomFieldsForm';
import { TripCustomFields } from '@/screens/booking/questions/TripCustomFields';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { usePendingPress } from '@/ui/state/usePendingPress';
import { type BookedJourney, isJourneyBeingBooked, useCreateJourney } from './useCreateJourney';

interface Props {
  estimateInputStore: EstimateInputStore;
  handleNavigateReturnTrip: (booked: BookedJourney) => void;
}

/** The organisation's questions before a journey is booked. Their answers go with each of its rides. */
export const JourneyCustomFields = observer(
  ({ estimateInputStore, handleNavigateReturnTrip }: Props) => {
    const navigateToScreen = useNavigateToScreen();
    const create = useCreateJourney(handleNavigateReturnTrip);
    const { leadOnWith } = usePendingPress();

    const handlePressConfirm = async (answers: Answers) => {
      if (isJourneyBeingBooked()) return;

      const all = { ...estimateInputStore.estimateMetadataInput, ...answers };
      estimateInputStore.updateEstimateMetadataInput(all);
      const { selectedJourney } = JourneyStore;
      const journey = selectedJourney && answerForRides(selectedJourney, all);
      const book = () => create(journey, estimateInputStore.estimateInput);
      await leadOnWith('booking', book, (mustChooseAnew) => {
        // Past the journey's card, which shows the old offer, to the ride options.
        if (mustChooseAnew) navigateToScreen(-2);
      });
    };

    return (
      <TripCustomFields
        estimateInputStore={estimateInputStore}
        handlePressConfirm={handlePressConfirm}
        isLoading={isJourneyBeingBooked()}
        onPressGoBack={() => navigateToScreen(-1)}
      />
    );
  },
);
