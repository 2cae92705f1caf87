import { useEffect } from 'react';
import { handleSilently } from '@/app/errors/handleSilently';
import { useActiveJourneyRefresher } from '@/app/journeys/useActiveJourneyRefresher';
import { Pathname } from '@/app/navigation/Pathname';
import { RequestStore } from '@/app/rides/RequestStore';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
import type { HomeNavigation } from '../HomeNavigation';
import { homeRootViewOnMount } from './homeRootViewOnMount';
import { secureLocation } from './secureLocation';

/** Run once for each mount of the hub, side by side: none waits for another or holds up the rider. */
export function useStartUpChecks(navigation: HomeNavigation): void {
  const navigateToScreen = useNavigateToScreen();
  const startJourneyRefresher = useActiveJourneyRefresher();

  const start = useEffectEvent(() => {
    secureLocation(navigation.handleNavigatePermissions).catch(handleSilently);
    homeRootViewOnMount(navigation.handleNavigateSetProfile, () =>
      navigateToScreen(Pathname.Home),
    ).catch(handleSilently);
    startJourneyRefresher();
    // The minute's refresh, which starts now as well, comes to the rides after much else. What goes
    // wrong here is made up for there.
    RequestStore.refreshData().catch(() => {});
  });
  useEffect(() => start(), []);
}
