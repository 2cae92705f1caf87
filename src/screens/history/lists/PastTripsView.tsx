import { observer } from 'mobx-react-lite';
import { st } from '@/app/texts/st';
import { ListJourneyType } from '@/domain/enumerations/ListJourneyType';
import { OrderDirection } from '@/domain/enumerations/OrderDirection';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { EmptyNote } from '@/ui/state/EmptyNote';
import { TripList } from './TripList';
import { type Trip, useFetchTrips } from './useFetchTrips';

/** The first page comes when the empty list reports its end. */
export const PastTripsView = observer(
  ({ handleNavigateTrip }: { handleNavigateTrip: (trip: Trip) => void }) => {
    const { data, fetchMore, isLoading, hasFailed, hasMoreData } = useFetchTrips(PAST_TRIPS);
    const isBeginning = data.length === 0 && hasMoreData && !hasFailed;

    return (
      <TripList
        testID="pastTripsList"
        data={data}
        onEndReached={fetchMore}
        refreshing={isLoading || isBeginning}
        hasFailed={hasFailed}
        onItemPress={handleNavigateTrip}
        // Until the list has come to its end, nobody knows that there are none.
        renderEmptyList={() =>
          hasMoreData ? null : <EmptyNote text={st.screens.pastTrips.noPastTrips()} />
        }
      />
    );
  },
);

const PAST_TRIPS = {
  journeyQueryParams: {
    orderBy: 'scheduledStartTs',
    orderDirection: OrderDirection.Descending,
    listType: ListJourneyType.PAST,
  },
  requestQueryParams: {
    orderBy: 'requestedPickupTs',
    orderDirection: OrderDirection.Descending,
    status: [RequestStatus.Completed, RequestStatus.NoDriversAvailable, RequestStatus.Cancelled],
  },
};
