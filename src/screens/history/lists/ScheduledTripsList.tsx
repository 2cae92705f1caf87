import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import type { NoParams } from '@/app/navigation/NoParams';
import { Pathname } from '@/app/navigation/Pathname';
import { ScreenName } from '@/app/navigation/ScreenName';
import { RequestHelper } from '@/app/rides/RequestHelper';
import { useNewBooking } from '../useNewBooking';
import { ScheduledTripsListView } from './ScheduledTripsListView';
import type { Trip } from './useFetchTrips';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.ScheduledTripsList]: NoParams;
    }
  }
}

export const ScheduledTripsList = () => {
  const { navigate } = useNavigation();
  const beginBooking = useNewBooking();

  const openTrip = useCallback(
    (trip: Trip, onCancelled: () => void) =>
      RequestHelper.isTripRequest(trip)
        ? navigate(ScreenName.ScheduledTrip, { request: trip, onCancelled })
        : navigate(ScreenName.ScheduledJourney, {
            journey: trip,
            isCancellable: true,
            onCancelled,
          }),
    [navigate],
  );

  return (
    <ScheduledTripsListView
      handleNavigateTrip={openTrip}
      handleBookTrip={() => {
        AnalyticsHelper.track(EventName.BookFromScheduledTrips);
        beginBooking(Pathname.Search);
      }}
    />
  );
};
