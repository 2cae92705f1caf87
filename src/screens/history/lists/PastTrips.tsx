import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import type { NoParams } from '@/app/navigation/NoParams';
import { ScreenName } from '@/app/navigation/ScreenName';
import { RequestHelper } from '@/app/rides/RequestHelper';
import { PastTripsView } from './PastTripsView';
import type { Trip } from './useFetchTrips';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.PastTripsList]: NoParams;
    }
  }
}

export const PastTrips = () => {
  const { navigate } = useNavigation();

  const openTrip = useCallback(
    (trip: Trip) =>
      RequestHelper.isTripRequest(trip)
        ? navigate(ScreenName.PastTrip, { request: trip })
        : navigate(ScreenName.PastJourney, { journey: trip, isCancellable: false }),
    [navigate],
  );

  return <PastTripsView handleNavigateTrip={openTrip} />;
};
