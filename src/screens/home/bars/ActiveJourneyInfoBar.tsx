/*
 * Shows a bar with a fixed text for the journey under way; a press leads to the journey's path
 * unless the bar is disabled.
 */
import { Pathname } from '@/app/navigation/Pathname';
import { st } from '@/app/texts/st';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { TripInfoBar } from './TripInfoBar';

export const ActiveJourneyInfoBar = ({ disabled = false }: { disabled?: boolean }) => {
  const navigateToScreen = useNavigateToScreen();
  return (
    <TripInfoBar
      text={st.components.journey.currentTrip()}
      disabled={disabled}
      onPress={() => navigateToScreen(Pathname.JourneyInProgress)}
      testID="activeJourneyInfoBar"
    />
  );
};
