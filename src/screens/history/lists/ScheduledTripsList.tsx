import { useNavigation, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import { Pathname } from '@/app/navigation/Pathname';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import { RequestHelper } from '@/app/rides/RequestHelper';
import { useNewBooking } from '../useNewBooking';
import { ScheduledTripsListView } from './ScheduledTripsListView';
import type { Trip } from './useFetchTrips';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** `onTripCancelled`: for a screen below that tells of the trip as coming. */
      [ScreenName.ScheduledTripsList]: { onTripCancelled?: (tripId: string) => void } | undefined;
    }
  }
}

export const ScheduledTripsList = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.ScheduledTripsList>>();
  const { navigate } = useNavigation();
  const beginBooking = useNewBooking();

  const openTrip = useCallback(
    (trip: Trip, markCancelled: () => void) => {
      const onCancelled = () => {
        markCancelled();
        params?.onTripCancelled?.(trip.id);
      };
      if (RequestHelper.isTripRequest(trip)) {
        navigate(ScreenName.ScheduledTrip, { request: trip, onCancelled });
      } else {
        navigate(ScreenName.ScheduledJourney, { journey: trip, isCancellable: true, onCancelled });
      }
    },
    [navigate, params],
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
