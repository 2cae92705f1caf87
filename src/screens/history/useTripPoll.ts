import { useEffect } from 'react';
import { Poller } from '@/app/Poller';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { LatestRiderCall } from '@/app/signin/LatestRiderCall';
import { useEffectEvent } from '@/ui/state/useEffectEvent';

export const REQUEST_POLLING_INTERVAL_IN_MS = 5000;

interface Options<Trip> {
  fetchTrip: () => Promise<Trip>;
  onFetched: (trip: Trip) => void;
  isOn?: boolean;
  immediately?: boolean;
}

/** Reads a trip again and again while its screen is open. What fails is tried again the next time. */
export function useTripPoll<Trip>({
  fetchTrip,
  onFetched,
  isOn = true,
  immediately = false,
}: Options<Trip>): void {
  const refresh = useEffectEvent(async (calls: LatestRiderCall) => {
    if (!AuthenticatorHelper.userOrgToken) return;

    const isWanted = calls.begin();
    const trip = await fetchTrip();
    if (isWanted()) onFetched(trip);
  });

  useEffect(() => {
    if (!isOn) return;
    const calls = new LatestRiderCall();
    const poller = new Poller(() => refresh(calls));
    poller.start(REQUEST_POLLING_INTERVAL_IN_MS, immediately);
    return () => {
      poller.stop();
      calls.cancel();
    };
  }, [isOn, immediately]);
}
