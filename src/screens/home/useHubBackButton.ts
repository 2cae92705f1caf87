import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useLocation } from 'react-router';
import { Pathname } from '@/app/navigation/Pathname';
import { backButton } from '@/device/backButton';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';

/** Here a booked trip shows. A step back would lead to the button that books it once more. */
const BOOKED_TRIPS: readonly string[] = [
  Pathname.RequestActive,
  Pathname.RequestLastCompleted,
  Pathname.JourneyInProgress,
];

/** The phone's back button first leads back inside the hub. */
export function useHubBackButton(): void {
  const isFocused = useIsFocused();
  const { pathname } = useLocation();
  const navigateToScreen = useNavigateToScreen();

  useEffect(() => {
    if (!isFocused) return;
    return backButton.subscribe(() => {
      if (pathname === Pathname.Home) return false;
      navigateToScreen(BOOKED_TRIPS.includes(pathname) ? Pathname.Home : -1);
      return true;
    });
  }, [isFocused, pathname, navigateToScreen]);
}
