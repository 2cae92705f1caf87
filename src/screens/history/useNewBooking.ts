import { useNavigation } from '@react-navigation/native';
import type { BookingRouteState } from '@/app/booking/BookingRouteState';
import type { Pathname } from '@/app/navigation/Pathname';
import { ScreenName } from '@/app/navigation/ScreenName';
import { SearchScreenStore } from '@/screens/search/SearchScreenStore';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';

/** Leaves the trips for a place in the home hub where a new booking begins. */
export function useNewBooking(): (path: Pathname, state?: BookingRouteState) => void {
  const { navigate } = useNavigation();
  const navigateToScreen = useNavigateToScreen();

  return (path, state) => {
    SearchScreenStore.replaceSearchedTrip(state?.estimateInput);
    // Home closes every screen that lies over it.
    navigate(ScreenName.RootHome, {});
    navigateToScreen(path, { state });
  };
}
