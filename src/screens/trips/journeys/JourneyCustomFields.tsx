import { useState } from 'react';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { answerForRides } from '@/app/journeys/legAnswers';
import type { Answers } from '@/screens/booking/questions/RequestCustomFieldsForm';
import { TripCustomFields } from '@/screens/booking/questions/TripCustomFields';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { type BookedJourney, useCreateJourney } from './useCreateJourney';

interface Props {
  estimateInputStore: EstimateInputStore;
  handleNavigateReturnTrip: (booked: BookedJourney) => void;
}

/** The organisation's questions before a journey is booked. Their answers go with each of its rides. */
export const JourneyCustomFields = ({ estimateInputStore, handleNavigateReturnTrip }: Props) => {
  const navigateToScreen = useNavigateToScreen();
  const create = useCreateJourney(handleNavigateReturnTrip);
  const [isLoading, setLoading] = useState(false);

  const handlePressConfirm = async (answers: Answers) => {
    setLoading(true);
    const all = { ...estimateInputStore.estimateMetadataInput, ...answers };
    estimateInputStore.updateEstimateMetadataInput(all);
    const { selectedJourney } = JourneyStore;
    const journey = selectedJourney && answerForRides(selectedJourney, all);
    await create(journey, estimateInputStore.estimateInput);
    setLoading(false);
  };

  return (
    <TripCustomFields
      estimateInputStore={estimateInputStore}
      handlePressConfirm={handlePressConfirm}
      isLoading={isLoading}
      onPressGoBack={() => navigateToScreen(-1)}
    />
  );
};
