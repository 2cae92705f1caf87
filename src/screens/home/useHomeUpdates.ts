import { useEffect } from 'react';
import { handleSilently } from '@/app/errors/handleSilently';
import { FavoriteLocationStore } from '@/app/favorites/FavoriteLocationStore';
import { LatestCall } from '@/app/LatestCall';
import { DeepLinkAction } from '@/app/links/DeepLinkAction';
import { DeepLinkHelper } from '@/app/links/DeepLinkHelper';
import { isHomeFree } from '@/app/navigation/whenHomeIsFree';
import { ApiStore } from '@/app/requests/ApiStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { onReturn } from '@/device/appState';
import { MINUTE, toMilliseconds } from '@/domain/time/units';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
import { type EstimateLink, HomeDeepLinkHandler } from './links/HomeDeepLinkHandler';

const REFRESH_MS = toMilliseconds(MINUTE);
/** A phone that wakes needs a moment to find its network. At once, riders would read that there is none. */
const WAKE_MS = 2000;

/** While the home screen shows, it hears links and refreshes the app's data, from start to start once a minute. */
export function useHomeUpdates(handleLinkedTrip: (trip: EstimateLink) => void): void {
  const openTrip = useEffectEvent(handleLinkedTrip);

  useEffect(() => {
    const linkedTrips = new LatestCall();
    const links = new DeepLinkHelper(async ({ url }) => {
      const link = DeepLinkHelper.parseDeepLink(url);
      if (link?.url !== DeepLinkAction.Estimate || !AuthenticatorHelper.userOrgToken) return;

      const isWanted = linkedTrips.begin();
      const trip = await HomeDeepLinkHandler.handleEstimateLink(link.query);
      if (trip && isWanted()) openTrip(trip);
    });
    let isShown = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let refreshedMs = 0;

    const refreshApp = async () => {
      if (!isShown) return;
      refreshedMs = Date.now();
      clearTimeout(timer);
      timer = setTimeout(refreshApp, REFRESH_MS);
      const isReached = await AuthenticatorHelper.refreshStoreData(isHomeFree);
      // Without a ride on its way, nothing else at home would notice.
      if (isShown && !isReached) ApiStore.handleNetworkError();
    };

    // The refresh comes to the rider's places late, or never when an earlier read fails.
    if (!FavoriteLocationStore.areKnown) void FavoriteLocationStore.fetchFavoriteLocations();
    links.startListening().catch(handleSilently).then(refreshApp);

    // The minute stands still in a pocket: who only glances at the phone would read old times again and again.
    const stopWaiting = onReturn(() => {
      if (Date.now() - refreshedMs < REFRESH_MS) return;
      clearTimeout(timer);
      timer = setTimeout(refreshApp, WAKE_MS);
    });

    return () => {
      isShown = false;
      clearTimeout(timer);
      stopWaiting();
      links.stopListening();
      // The rider has gone on, or signed out: a trip still being looked up leads nowhere.
      linkedTrips.cancel();
    };
  }, []);
}
