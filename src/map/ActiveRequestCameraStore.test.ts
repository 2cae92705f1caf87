import { runInAction } from 'mobx';
import { RequestStore } from '@/app/rides/RequestStore';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { buildLineString } from '@/domain/geography/buildLineString';
import { mappedRequest } from '../../test/mappedRequest';
import { ActiveRequestCameraStore } from './ActiveRequestCameraStore';
import { RequestPolylineStore } from './RequestPolylineStore';

afterEach(() => RequestStore.clear());

const { Accepted, InProgress } = RequestStatus;
const route = buildLineString([
  [5, 5],
  [6, 6],
]);
const walkToPickup = [[0, 0.001], [0, 0]]; // prettier-ignore
const walkToDestination = [[0.02, 0], [0.02, 0.001]]; // prettier-ignore

test.each([
  { status: Accepted, route: null, walk: 60, shows: walkToPickup },
  { status: Accepted, route, walk: 60, shows: [...route.coordinates, ...walkToPickup] },
  { status: Accepted, route, walk: null, shows: route.coordinates },
  { status: InProgress, route, walk: 60, shows: route.coordinates },
  { status: InProgress, route: null, walk: 60, shows: walkToDestination },
  { status: InProgress, route: null, walk: 0, shows: undefined },
])('$status with a walk of $walk s and route $route', ({ status, route, walk, shows }) => {
  runInAction(() => {
    const walks = { pickupWalkingDuration: walk, dropoffWalkingDuration: walk };
    RequestStore.requestMap.set('ride', mappedRequest({ status, ...walks }));
    RequestPolylineStore.routeToPickupLineString = status === Accepted ? route : null;
    RequestPolylineStore.routeToDropoffLineString = status === InProgress ? route : null;
  });
  const segment = ActiveRequestCameraStore.getActivePolylineSegment();
  expect(segment?.map(({ latitude, longitude }) => [longitude, latitude])).toEqual(shows);
});
