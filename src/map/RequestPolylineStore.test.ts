/*
 * Checks how the store follows a ride's vehicle, with mocked calls and a fake clock. A test puts
 * rides into RequestStore, starts polling against a fake map, lets time pass and then looks at the
 * store's fields, the number of calls and the recorded camera moves. The road runs along the
 * equator with vertex n at longitude n / 1000, so expected lines can be written as road(from, to).
 */
import { runInAction } from 'mobx';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { getCurrentRoute, getLastVehicleLocation } from '@/app/requests/rides';
import { RequestStore } from '@/app/rides/RequestStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { MapHandle } from '@/device/map/MapView.types';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { buildLineString } from '@/domain/geography/buildLineString';
import { buildPoint } from '@/domain/geography/buildPoint';
import { PolylineUtils } from '@/domain/geography/PolylineUtils';
import type { Position } from '@/domain/records/Geometry';
import type { Organization } from '@/domain/records/Organization';
import type { Request } from '@/domain/records/Request';
import { Time } from '@/domain/time/Time';
import { mappedRequest } from '../../test/mappedRequest';
import { ActiveRequestCameraStore } from './ActiveRequestCameraStore';
import { CameraMode } from './CameraMode';
import type { MapRef } from './MapRef';
import { RequestPolylineStore as store } from './RequestPolylineStore';

jest.mock('@/app/requests/rides');
jest.mock('@/app/rides/RideCalls');
jest.mock('@/app/errors/handleError');

/**
 * In degrees of latitude: 100 metres come to about 0.0009.
 */
const METRE = 1 / 111_195;
/** Eastwards along the equator, a vertex each 0.001 degrees. */
const road = (from: number, to: number) =>
  buildLineString(
    Array.from({ length: to - from + 1 }, (_, at): Position => [(from + at) / 1000, 0]),
  );
/**
 * A bearing of 90 is east, the way the road runs.
 */
const at = (longitude: number, latitude = 0) => ({
  location: buildPoint(longitude, latitude),
  bearing: 90,
});
/**
 * What the camera did, in order: 'cancel' for each animateCamera, the coordinates themselves for
 * each fit.
 */
const moves: unknown[] = [];
/**
 * The fake map has no moveCount, so cancelActiveAnimation finds it unchanged after its await and
 * goes on to animateCamera.
 */
const mapRef: MapRef = {
  current: {
    getCamera: async () => ({
      center: { latitude: 0, longitude: 0 },
      zoom: 1,
      heading: 0,
      pitch: 0,
    }),
    animateCamera: () => moves.push('cancel'),
    animateToRegion: () => {},
    fitToCoordinates: (coordinates) => moves.push(coordinates),
  } satisfies MapHandle,
};
/**
 * The async form lets promises settle between timers, so pass(0) is enough for a first poll and
 * its answers.
 */
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
/**
 * Replaces the whole set: a ride that isn't named is gone from the store.
 */
const tellPlatform = (...requests: Request[]) =>
  runInAction(() => RequestStore.requestMap.replace(requests.map((each) => [each.id, each])));
/**
 * Needs a ride with the id 'ride' in the store, so tellPlatform has to come first.
 */
const change = (changes: Partial<Request>) =>
  runInAction(() => Object.assign(RequestStore.requestMap.get('ride')!, changes));
/**
 * Called without arguments, it turns every flag off.
 */
const setFlags = (...featureFlags: FeatureFlag[]) =>
  runInAction(
    () => (AuthenticatorHelper.organization = { featureFlags } as unknown as Organization),
  );

// The clock is fixed because the tests count pickup times in exact seconds from now. By default
// the vehicle stands at 0.0035, between two vertices, and the two routes meet at the pickup,
// 0.010.
beforeEach(() => {
  jest.useFakeTimers({ now: 1_800_000_000_000 });
  runInAction(() => (AuthenticatorHelper.userOrgToken = 'token'));
  setFlags(FeatureFlag.EnableDodudEruDriverPolyline);
  jest.mocked(getLastVehicleLocation).mockReset().mockResolvedValue(at(0.0035));
  jest
    .mocked(getCurrentRoute)
    .mockReset()
    .mockResolvedValue({
      polylines: {
        routeToPickup: PolylineUtils.encodeLineString(road(0, 10)),
        routeToDropoff: PolylineUtils.encodeLineString(road(10, 20)),
      },
      stopovers: [{ location: buildPoint(0.012, 0) }],
    });
  moves.length = 0;
});
afterEach(() => {
  store.clearAll();
  ActiveRequestCameraStore.setCameraMode(CameraMode.Idle);
  RequestStore.clear();
  // A poll that outlived clearAll would still hold a timer and fail here.
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});

test('the vehicle appears eight minutes before the pickup, and goes when the pickup moves away', async () => {
  // The limit is 480 seconds. After 3 seconds 481 are left. The waiting poll looks again at 5
  // seconds, finds 479 and starts the vehicle's poll.
  tellPlatform(mappedRequest({ scheduledPickupTs: Time.getNowTs() + 484 }));
  store.startPollingWhenPossible(mapRef);
  await pass(3);
  expect(getLastVehicleLocation).not.toHaveBeenCalled();
  await pass(3);
  expect(store.lastVehicleLocation).toEqual(at(0.0035));

  // The vehicle was read once, at 5 seconds. The 20 seconds that follow bring the pickup only from
  // 900 to 880, so there is no second read.
  change({ scheduledPickupTs: Time.getNowTs() + 900 });
  await pass(20);
  expect(store).toMatchObject({ lastVehicleLocation: null, routeToPickupLineString: null });
  expect(getLastVehicleLocation).toHaveBeenCalledTimes(1);
});

// Exactly 480 seconds is still within the limit. A ride in progress isn't bound by it, but needs a
// scheduled time all the same.
test.each([
  { status: RequestStatus.Accepted, in: 480, shown: true },
  { status: RequestStatus.Accepted, in: 481, shown: false },
  { status: RequestStatus.InProgress, in: 900, shown: true },
  { status: RequestStatus.InProgress, in: null, shown: false },
  { status: RequestStatus.Processing, in: 0, shown: false },
])('$status, pickup in $in seconds: vehicle shown $shown', ({ status, in: seconds, shown }) => {
  const ts = seconds === null ? null : Time.getNowTs() + seconds;
  expect(store.shouldBeShowingVL(status, ts)).toBe(shown);
});

test('the route is read at first and every half minute, and begins where the vehicle has arrived', async () => {
  tellPlatform(mappedRequest());
  store.startPollingWhenPossible(mapRef);
  // The polls up to 25 seconds read the vehicle alone. The one at 30, a second later, reads the
  // route too.
  await pass(29);
  expect(getCurrentRoute).toHaveBeenCalledTimes(1);
  expect(store.routeToPickupLineString).toEqual(road(0, 10));
  expect(store.stopovers).toHaveLength(1);

  store.handleVehicleAnimationEnd(at(0.0035));
  expect(store.routeToPickupLineString).toEqual(road(3, 10));
  await pass(1);
  expect(getCurrentRoute).toHaveBeenCalledTimes(2);
  // The second answer holds the whole road again, and is trimmed at the vehicle's last place to
  // the same line as before.
  expect(store.routeToPickupLineString).toEqual(road(3, 10));

  // With the rider in the vehicle, an arrival trims the line to the dropoff and removes the one to
  // the pickup.
  change({ status: RequestStatus.InProgress });
  store.handleVehicleAnimationEnd(at(0.012));
  expect(store.routeToPickupLineString).toBeNull();
  expect(store.routeToDropoffLineString).toEqual(road(12, 20));
});

test('off its route, the vehicle gets a new one at once, three times in a row', async () => {
  tellPlatform(mappedRequest());
  store.startPollingWhenPossible(mapRef);
  await pass(0);
  const reads = () => jest.mocked(getCurrentRoute).mock.calls.length;

  const seen: number[] = [];
  // Metres north of the road. 99 is within the limit, the first three 101s each read a route, the
  // fourth doesn't. The 0 sets the count back, so the last 101 reads again.
  for (const metres of [99, 101, 101, 101, 101, 0, 101]) {
    jest.mocked(getLastVehicleLocation).mockResolvedValue(at(0.0035, metres * METRE));
    // A running time of 5000 isn't a multiple of 30,000, so only a deviation can cause a read
    // here.
    await store._updatePolylinesAndVehicleLocation(5000, RequestStore.activeRequest!);
    seen.push(reads());
  }
  expect(seen).toEqual([1, 2, 3, 4, 4, 4, 5]);
});

test('a vehicle that waits at the end of its route is not off it', async () => {
  tellPlatform(mappedRequest());
  // 0.0002 degrees past the last vertex, about 22 metres, well within the 100.
  jest.mocked(getLastVehicleLocation).mockResolvedValue(at(0.0102));
  store.startPollingWhenPossible(mapRef);
  await pass(0);
  store.handleVehicleAnimationEnd(store.lastVehicleLocation);
  // One vertex is all that remains, and the distance must still be measured from it.
  expect(store.routeToPickupLineString).toEqual(road(10, 10));
  await pass(20);
  expect(getCurrentRoute).toHaveBeenCalledTimes(1);
});

test('without the flag, or for the vehicle alone, no route is read', async () => {
  tellPlatform(mappedRequest());
  // The flag is on here, but the second argument asks for the vehicle alone. The second start has
  // it the other way round.
  store.startPollingWhenPossible(mapRef, true);
  await pass(0);
  store.clearAll();
  setFlags();
  store.startPollingWhenPossible(mapRef);
  await pass(0);
  expect(getLastVehicleLocation).toHaveBeenCalledTimes(2);
  expect(getCurrentRoute).not.toHaveBeenCalled();
});

test('a failed answer changes nothing, and what was due is asked again', async () => {
  tellPlatform(mappedRequest());
  jest.mocked(getCurrentRoute).mockRejectedValueOnce(new Error('no connection'));
  store.startPollingWhenPossible(mapRef);
  await pass(0);
  expect(store.lastVehicleLocation).toBeNull();
  // The next poll comes after 5 seconds and reads the route at once, without waiting for the half
  // minute.
  await pass(5);
  expect(store.routeToPickupLineString).toEqual(road(0, 10));
});

test('from the second missing route in a row on, the vehicle is drawn without it', async () => {
  tellPlatform(mappedRequest());
  jest
    .mocked(getCurrentRoute)
    .mockRejectedValueOnce(new Error('no route'))
    .mockRejectedValueOnce(new Error('no route'));
  store.startPollingWhenPossible(mapRef);
  await pass(0);
  expect(store.lastVehicleLocation).toBeNull();
  await pass(5);
  // The second failure in a row lets the vehicle through without a line. The third poll then gets
  // its route.
  expect(store).toMatchObject({ lastVehicleLocation: at(0.0035), routeToPickupLineString: null });
  await pass(5);
  expect(store.routeToPickupLineString).not.toBeNull();
});

test.each(['vehicle', 'route'])('a %s answer for a closed map is dropped', async (late) => {
  // wait puts the resolver of its promise in here, so the test decides when the late answer comes.
  let answer = () => {};
  const wait = <T>(value: T) => new Promise<T>((resolve) => (answer = () => resolve(value)));
  // The usual answer is fetched before the mock is changed, so that it can be given late.
  const route = await getCurrentRoute('');
  if (late === 'vehicle') jest.mocked(getLastVehicleLocation).mockReturnValue(wait(at(0)));
  else jest.mocked(getCurrentRoute).mockReturnValue(wait(route));

  tellPlatform(mappedRequest());
  store.startPollingWhenPossible(mapRef);
  await pass(0);
  store.clearAll();
  answer();
  await pass(20);
  expect(store).toMatchObject({ lastVehicleLocation: null, routeToPickupLineString: null });
});

test('the next ride starts without the vehicle and the route of the last one', async () => {
  const next = mappedRequest({ id: 'next' });
  tellPlatform(mappedRequest(), next);
  store.startPollingWhenPossible(mapRef);
  await pass(10);
  // The next ride's vehicle never answers, so whatever the fields held now would be left over from
  // the last ride.
  jest.mocked(getLastVehicleLocation).mockReturnValue(new Promise(() => {}));
  tellPlatform(next);
  // No time passes before this check: the reaction clears the fields in the same step as the
  // change of rides.
  expect(store).toMatchObject({ lastVehicleLocation: null, routeToPickupLineString: null });
  await pass(0);
  expect(getLastVehicleLocation).toHaveBeenLastCalledWith('next');
});

test('the next ride, still far away, is followed in its time', async () => {
  // 600 less 480 leaves 120 seconds to wait. The first check comes after 70, the second after 130.
  const next = mappedRequest({ id: 'next', scheduledPickupTs: Time.getNowTs() + 600 });
  tellPlatform(mappedRequest(), next);
  store.startPollingWhenPossible(mapRef);
  await pass(10);
  tellPlatform(next);
  await pass(60);
  expect(getLastVehicleLocation).not.toHaveBeenCalledWith('next');
  await pass(60);
  expect(getLastVehicleLocation).toHaveBeenCalledWith('next');
});

test('at the end the followed camera shows the walk to the destination', async () => {
  tellPlatform(mappedRequest({ status: RequestStatus.InProgress }));
  ActiveRequestCameraStore.setCameraMode(CameraMode.FollowRoute);
  store.startPollingWhenPossible(mapRef);
  await pass(0);
  expect(moves).toEqual(['cancel', store.vehicleRouteToDropoff]);

  change({ status: RequestStatus.Completed });
  await pass(60);
  // Polling has stopped, so the minute adds just one fit to the two moves from before.
  expect(moves.slice(2)).toEqual(['cancel', store.walkToDestination?.walkingPolyline]);
  expect(store.lastVehicleLocation).toBeNull();
});

test('a disrupted service ends everything until the map opens anew', async () => {
  tellPlatform(mappedRequest());
  store.startPollingWhenPossible(mapRef);
  await pass(0);
  // This removes the reaction too, so the return to Accepted on the next line starts nothing.
  change({ status: RequestStatus.ServiceDisruption });
  change({ status: RequestStatus.Accepted });
  await pass(20);
  expect(store).toMatchObject({ lastVehicleLocation: null, mapRef: null });
});
