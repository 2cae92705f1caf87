import { act, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { captureError } from '@/app/errors/captureError';
import { getLastVehicleLocation } from '@/app/requests/rides';
import { RequestStore } from '@/app/rides/RequestStore';
import { LegMode } from '@/domain/enumerations/LegMode';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { buildPoint } from '@/domain/geography/buildPoint';
import { buildLineString } from '@/domain/geography/buildLineString';
import { PolylineUtils } from '@/domain/geography/PolylineUtils';
import type { JourneyLeg } from '@/domain/records/Journey';
import type { Request } from '@/domain/records/Request';
import { Time } from '@/domain/time/Time';
import { mappedRequest } from '../../test/mappedRequest';
import { EstimateConfirmServiceMap } from './EstimateConfirmServiceMap';
import { EstimateMap } from './EstimateMap';
import { JourneyLegsMap } from './JourneyLegsMap';
import { JourneyMap } from './JourneyMap';
import { buildSimpleJourneyRoute, type DrawnJourney } from './journeyRoute';
import { RequestMap } from './RequestMap';
import { RequestPolylineStore } from './RequestPolylineStore';

jest.mock('@/app/requests/rides');
jest.mock('@/app/rides/RideCalls');
jest.mock('@/app/errors/handleError');
jest.mock('@/app/errors/captureError');

const scheduled = mappedRequest();
const input = mappedRequest({
  scheduledPickupLocation: null,
  scheduledDropoffLocation: null,
  pickupWalkingPolyline: null,
  dropoffWalkingPolyline: null,
});
const inArea = { ...mappedRequest({ scheduledPickupRadius: 300 }) };
const fit = jest.fn();
const pieces = () => [
  ...screen.queryAllByTestId(/-marker$/).map(({ props }) => props.testID),
  ...screen.queryAllByTestId('polyline').map(() => 'line'),
  ...screen.queryAllByTestId('circle').map(() => 'circle'),
  ...screen.queryAllByTestId('pickup-pill').map(() => 'pill'),
];
const [start, end, pickup, dropoff] = ['start-marker', 'end-marker', 'pickup-marker', 'dropoff-marker']; // prettier-ignore
const ends = [start, end, pickup, dropoff];

beforeEach(() => fit.mockReset());

test.each([
  { trip: input, pieces: ends, padding: null },
  { trip: input, isLyft: true, pieces: [...ends, 'line'], padding: null },
  { trip: scheduled, pieces: [...ends, 'line', 'line', 'line'], padding: 96 },
  { trip: scheduled, isLoading: true, pieces: ends, padding: 96 },
  { trip: inArea, pieces: [end, pickup, dropoff, 'line', 'line'], padding: 114 },
])('ride options draw $pieces, fitted with $padding above', (row) => {
  const { trip, isLyft, isLoading = false, padding } = row;
  const show = (selectedRideOptionId: string) => (
    <EstimateMap
      selectedEstimate={null}
      estimateInput={trip}
      forceRenderPolyLine={isLyft}
      selectedJourney={null}
      handleFitMapToCoordinates={fit}
      selectedRideOptionId={selectedRideOptionId}
      isLoading={isLoading}
    />
  );
  const { rerender } = render(show('one'));
  expect(pieces()).toEqual(row.pieces);
  rerender(show('one'));
  rerender(show('two'));
  expect(fit.mock.calls.map(([, { edgePadding }]) => edgePadding.top)).toEqual(
    padding ? [padding, padding] : [],
  );
});

test.each([
  { in: 75, isUnmatched: false, minutes: null },
  { in: 30, isUnmatched: false, minutes: '30 min' },
  { in: 30, isUnmatched: true, minutes: null },
])('confirming a pickup area in $in min, unmatched $isUnmatched, tells $minutes', (row) => {
  const estimate = { ...inArea, isUnmatched: row.isUnmatched };
  estimate.scheduledPickupTs = Time.getNowTs() + row.in * 60 + 1;
  render(
    <EstimateConfirmServiceMap
      isLoading={false}
      selectedEstimate={estimate}
      estimateInput={null}
      handleFitMapToCoordinates={fit}
    />,
  );
  expect(pieces()).toEqual([pickup, dropoff, end, 'line', 'line', 'circle', 'pill']);
  expect(screen.getByText('Pickup Area')).toBeTruthy();
  expect(screen.queryByText(/min$/)?.props.children ?? null).toBe(row.minutes);
});

const walk = (minutes = 2) =>
  ({
    mode: LegMode.Walk,
    duration: minutes,
    polyline: PolylineUtils.encodeLineString(buildLineString([[1, 1], [1, 2]])), // prettier-ignore
  }) as JourneyLeg;
const bus = (from: number, to: number) =>
  ({
    mode: LegMode.Bus,
    pickupLocation: buildPoint(from, from),
    dropoffLocation: buildPoint(to, to),
    polyline: '',
  }) as JourneyLeg;
const ride = (status?: RequestStatus) =>
  ({
    ...scheduled,
    scheduledPickupLocation: buildPoint(0.01, 0),
    mode: LegMode.OnDemand,
    status,
  }) as unknown as JourneyLeg;
const journey = (...legs: JourneyLeg[]): DrawnJourney => ({
  id: 'journey',
  legs,
  requestedStartLocation: buildPoint(10, 10),
  requestedEndLocation: buildPoint(20, 20),
});

test.each([
  { name: 'a walk', legs: [walk()], from: undefined, to: undefined },
  { name: 'walk, bus, walk', legs: [walk(), bus(3, 4), walk()], from: [10, 10], to: [4, 4] },
  { name: 'bus', legs: [bus(3, 4)], from: [3, 3], to: [4, 4] },
  { name: 'a bus without stops', legs: [bus(0, 0)], from: undefined, to: undefined },
  { name: 'walk, ride, walk', legs: [walk(), ride(), walk()], from: [0.01, 0], to: [0.02, 0] },
])('the rides of $name lead from $from to $to', ({ legs, from, to }) => {
  const route = buildSimpleJourneyRoute(journey(...legs));
  expect(route.scheduledPickupLocation?.coordinates).toEqual(from);
  expect(route.scheduledDropoffLocation?.coordinates).toEqual(to);
  expect(route.isWalkingOnlyJourney).toBe(legs.length === 1 && !from && legs[0]!.mode === 'walk');
});

test('of a journey everything shows that can be drawn', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const drawn = journey({ ...walk(), polyline: '' } as JourneyLeg, bus(3, 4), ride());
  render(
    <JourneyLegsMap simpleJourneyRoute={buildSimpleJourneyRoute(drawn)} selectedJourney={drawn} />,
  );
  const stops = ['fixed-leg-marker', 'fixed-leg-marker'];
  expect(pieces()).toEqual([pickup, dropoff, ...stops, start, end, 'line', 'line']);
  expect(captureError).toHaveBeenCalledTimes(1);
});

test.each([
  { status: RequestStatus.Arriving, estimateId: 'estimate', shown: 1 },
  { status: RequestStatus.Processing, estimateId: 'estimate', shown: 0 },
  { status: RequestStatus.Arriving, estimateId: 'another', shown: 0 },
])('the vehicle of the $status ride by $estimateId shows: $shown', (row) => {
  runInAction(() => {
    RequestStore.requestMap.set('ride', mappedRequest({ estimateId: row.estimateId }));
    RequestPolylineStore.lastVehicleLocation = { location: buildPoint(1, 1), bearing: 0 };
  });
  render(
    <JourneyMap
      selectedJourney={journey(ride(row.status))}
      handleFitMapToCoordinates={fit}
      mapRef={{ current: null }}
    />,
  );
  expect(screen.queryAllByTestId('vehicle-marker')).toHaveLength(row.shown);
  screen.unmount();
  RequestStore.clear();
  RequestPolylineStore.clearAll();
});

test('a map opened before its ride is known shows the vehicle in its time', async () => {
  jest.useFakeTimers();
  jest.mocked(getLastVehicleLocation).mockResolvedValue({ location: buildPoint(1, 1), bearing: 0 });
  render(
    <JourneyMap
      selectedJourney={journey(ride(RequestStatus.Arriving))}
      handleFitMapToCoordinates={fit}
      shouldFetchVehicleLocation
      mapRef={{ current: null }}
    />,
  );
  act(() => {
    runInAction(() => {
      RequestStore.requestMap.set('ride', mappedRequest({ estimateId: 'estimate' }));
    });
  });
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.queryAllByTestId('vehicle-marker')).toHaveLength(1);
  screen.unmount();
  RequestStore.clear();
  jest.useRealTimers();
});

test('an ended ride shows nothing of the next one, and leaves nothing behind', () => {
  jest.useFakeTimers();
  const ended = mappedRequest({ id: 'ended', status: RequestStatus.Completed });
  const hold = (ride: Request) =>
    runInAction(() => void RequestStore.requestMap.set(ride.id, ride));
  hold(ended);
  render(<RequestMap request={ended} mapRef={{ current: null }} />);
  expect(pieces()).toEqual([...ends, 'line', 'line', 'line']);

  act(() => hold(mappedRequest({ id: 'next' })));
  expect(pieces()).toEqual(ends);
  act(() => RequestStore.clear());
  screen.unmount();
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});
