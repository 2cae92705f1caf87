import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { isOnDemandLeg } from '@/app/journeys/JourneyLegHelpers';
import { RequestHelper } from '@/app/rides/RequestHelper';
import { RequestStore } from '@/app/rides/RequestStore';
import { isOngoing, ONGOING_REQUEST_STATUS } from '@/app/rides/requestStatuses';
import { st } from '@/app/texts/st';
import { ListJourneyType } from '@/domain/enumerations/ListJourneyType';
import { OrderDirection } from '@/domain/enumerations/OrderDirection';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Journey } from '@/domain/records/Journey';
import type { Request } from '@/domain/records/Request';
import { Time } from '@/domain/time/Time';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { EmptyNote } from '@/ui/state/EmptyNote';
import { lightColors } from '@/ui/theme/lightColors';
import { useOnRideChange } from '../useOnRideChange';
import { useOnRideFailure } from '../useOnRideFailure';
import { TripList } from './TripList';
import { type Trip, useFetchTrips } from './useFetchTrips';

interface Props {
  handleNavigateTrip: (trip: Trip, onCancelled: () => void) => void;
  handleBookTrip: () => void;
}

export const ScheduledTripsListView = observer(({ handleNavigateTrip, handleBookTrip }: Props) => {
  const trips = useFetchTrips(SCHEDULED_TRIPS);
  const { data, fetchMore, replace, isLoading, hasFailed, hasMoreData } = trips;
  useEffect(() => void fetchMore(), [fetchMore]);
  // Riders count on what they read here. Of a ride that the agency has booked far ahead, the app would never hear
  // that it is cancelled.
  useEffect(
    () => RequestStore.awaitRides(data.filter(RequestHelper.isTripRequest).filter(isOngoing)),
    [data],
  );

  const takeOver = (ride: Request) => {
    const journey = trips.data.find((trip) => isJourneyWith(trip, ride));
    replace(journey ? takeOverStatus(journey, ride) : ride);
  };
  useOnRideFailure(takeOver);
  useOnRideChange(takeOver);

  // The list isn't read again when the rider comes back to it.
  const openTrip = useCallback(
    (trip: Trip) => handleNavigateTrip(trip, () => replace(markCancelled(trip))),
    [handleNavigateTrip, replace],
  );

  if (data.length === 0 && hasMoreData && !hasFailed) {
    return <ActivityIndicator color={lightColors.spinner} style={styles.spinner} />;
  }

  return (
    <TripList
      testID="scheduledTripsList"
      data={data}
      onEndReached={fetchMore}
      refreshing={isLoading}
      hasFailed={hasFailed}
      onItemPress={openTrip}
      // A rider who reads that there are none may book the same ride again.
      renderEmptyList={() => (hasFailed ? null : <NoTrips onBookPress={handleBookTrip} />)}
    />
  );
});

const markCancelled = (trip: Trip): Trip =>
  RequestHelper.isTripRequest(trip)
    ? { ...trip, status: RequestStatus.Cancelled }
    : { ...trip, cancelledTs: Time.getNowTs() };

const isJourneyWith = (trip: Trip, ride: Request): trip is Journey =>
  !RequestHelper.isTripRequest(trip) && !!trip.requestIds?.includes(ride.id);

const takeOverStatus = (journey: Journey, { estimateId, status }: Request): Journey => ({
  ...journey,
  legs: journey.legs.map((leg) =>
    isOnDemandLeg(leg) && leg.estimateId === estimateId ? { ...leg, status } : leg,
  ),
});

const SCHEDULED_TRIPS = {
  journeyQueryParams: {
    orderBy: 'scheduledStartTs',
    orderDirection: OrderDirection.Ascending,
    listType: ListJourneyType.SCHEDULED,
  },
  requestQueryParams: {
    orderBy: 'requestedPickupTs',
    orderDirection: OrderDirection.Ascending,
    status: ONGOING_REQUEST_STATUS,
  },
};

const texts = st.screens.scheduledTrips;

const NoTrips = ({ onBookPress }: { onBookPress: () => void }) => (
  <EmptyNote icon="calendar-alt" text={texts.noScheduledTrips()}>
    <SecondaryButton title={texts.bookAReturnTrip()} onPress={onBookPress} />
  </EmptyNote>
);

const styles = StyleSheet.create({
  spinner: { marginTop: 50, marginBottom: 25 },
});
