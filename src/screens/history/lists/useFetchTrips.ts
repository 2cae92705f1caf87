import { useState } from 'react';
import type { ListPage } from '@/api-client/agent/ListPage';
import { listJourney } from '@/app/requests/journeys';
import { PagedList } from '@/app/requests/PagedList';
import { listRequests } from '@/app/requests/rides';
import { RequestHelper } from '@/app/rides/RequestHelper';
import type { ListJourneyType } from '@/domain/enumerations/ListJourneyType';
import { OrderDirection } from '@/domain/enumerations/OrderDirection';
import type { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Journey } from '@/domain/records/Journey';
import type { Request } from '@/domain/records/Request';

export type Trip = Request | Journey;

interface TripQueries {
  journeyQueryParams: {
    orderBy: string;
    orderDirection: OrderDirection;
    listType: ListJourneyType;
  };
  requestQueryParams: {
    orderBy: string;
    orderDirection: OrderDirection;
    status: readonly RequestStatus[];
  };
}

/** How many of each were fetched. Null: there are no more of them. */
interface Position {
  journeys: number | null;
  requests: number | null;
}

/**
 * The rider's rides and journeys in one list, for as long as the screen is open. Call it in an
 * observer. It fetches nothing by itself.
 */
export function useFetchTrips(queries: TripQueries) {
  const [trips] = useState(
    () =>
      new PagedList<Trip, Position>({ journeys: 0, requests: 0 }, (position) =>
        fetchTrips(queries, position),
      ),
  );
  return trips;
}

const PAGE_SIZE = 10;

async function fetchTrips(
  { journeyQueryParams, requestQueryParams }: TripQueries,
  position: Position,
) {
  const journeys = await fetchPart(listJourney, journeyQueryParams, position.journeys);
  const requests = await fetchPart(listRequests, requestQueryParams, position.requests);

  // In a list, the platform may leave out the legs. What shows a journey by itself reads it anew.
  const wholeJourneys = journeys.data.map((journey) => ({ ...journey, legs: journey.legs ?? [] }));
  // The rides of a journey show as its legs.
  const legIds = new Set(journeys.data.flatMap(({ requestIds = [] }) => requestIds));
  const rides = requests.data.filter(({ id }) => !legIds.has(id));
  const direction = requestQueryParams.orderDirection === OrderDirection.Ascending ? 1 : -1;
  const hasMore = journeys.next !== null || requests.next !== null;
  return {
    rows: [...wholeJourneys, ...rides].sort(
      (one, other) => direction * (getStartTs(one) - getStartTs(other)),
    ),
    next: hasMore ? { journeys: journeys.next, requests: requests.next } : null,
  };
}

async function fetchPart<Row>(
  list: (query: object) => Promise<ListPage<Row>>,
  query: object,
  skip: number | null,
): Promise<{ data: readonly Row[]; next: number | null }> {
  if (skip === null) return { data: [], next: null };

  const { data, total } = await list({ ...query, limit: PAGE_SIZE, skip });
  const next = skip + data.length;
  return { data, next: data.length > 0 && total > next ? next : null };
}

const getStartTs = (trip: Trip): number =>
  RequestHelper.isTripRequest(trip) ? trip.requestedPickupTs : trip.scheduledStartTs;
