import { useLocation } from 'react-router';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { Pathname } from '@/app/navigation/Pathname';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import type { Answers } from './RequestCustomFieldsForm';
import { TripCustomFields } from './TripCustomFields';

/** Where the path leads on to once the questions are answered. */
interface RequestCustomFieldsState {
  confirmServicePathname: string;
}

/** The organisation's questions before a ride is booked. */
export const RequestCustomFields = ({
  estimateInputStore,
}: {
  estimateInputStore: EstimateInputStore;
}) => {
  const navigateToScreen = useNavigateToScreen();
  const state = useLocation().state as Partial<RequestCustomFieldsState> | null;

  const handlePressConfirm = async (answers: Answers) => {
    const known = estimateInputStore.estimateMetadataInput;
    estimateInputStore.updateEstimateMetadataInput({ ...known, ...answers });
    navigateToScreen(state?.confirmServicePathname ?? Pathname.RideOptionsConfirmService);
  };

  return (
    <TripCustomFields
      estimateInputStore={estimateInputStore}
      handlePressConfirm={handlePressConfirm}
      onPressGoBack={() => navigateToScreen(-1)}
    />
  );
};
