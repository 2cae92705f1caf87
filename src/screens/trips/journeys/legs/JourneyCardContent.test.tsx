import { fireEvent, render, screen } from '@testing-library/react-native';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { screenReader } from '@/device/screenReader';
import type { Journey } from '@/domain/records/Journey';
import { JourneyCardContent } from './JourneyCardContent';

const NOW = 1_800_000_000;
const MIN = 60;
const at = (minutes: number) => NOW + minutes * MIN;
beforeAll(() => {
  jest.useFakeTimers({ now: NOW * 1000 });
});

const walk = (duration: number) => ({ mode: 'walk', duration });
const bus = (start: number, end: number, more = {}) => ({
  mode: 'bus',
  pickupAddress: 'Pier',
  dropoffAddress: 'Hospital',
  startTs: at(start),
  endTs: at(end),
  nextDepartures: [],
  ...more,
});
const RIDE = {
  id: 'ride',
  mode: 'onDemand',
  status: 'inProgress',
  dropoffEta: at(9),
  serviceName: 'Flex',
  scheduledPickupAddress: 'Corner',
  requestedDropoffAddress: 'Pier',
  requestedPickupTs: at(0),
  requestedDropoffTs: at(10),
  estimatedPickupTime: { ts: at(0), maxTs: at(6) },
  estimatedDropoffTime: { ts: at(10) - 1, maxTs: at(10) },
  riders: [
    { type: 'adult', count: 2 },
    { type: 'child', count: 1 },
  ],
  accessibilityFeatures: null,
  fare: { total: 450, currency: 'cad' },
  paymentMethodId: 'deleted',
};

const draw = (...legs: object[]) => {
  const journey = {
    id: 'trip',
    legs,
    requestedStartAddress: '1 Pine Street',
    requestedEndAddress: '9 Oak Street',
    requestedEndLocationName: 'Library',
    scheduledStartTs: at(0),
    scheduledEndTs: at(30),
  } as unknown as Journey;
  render(<JourneyCardContent journey={journey} />);
  return journey;
};

test.each([
  { legs: [bus(0, 10), walk(5), bus(22, 30)], told: '5 min walk, 7 min wait' },
  { legs: [bus(0, 10), walk(5), bus(12, 30)], told: '5 min walk' },
  { legs: [RIDE, walk(3), bus(14, 30)], told: '3 min walk, 1 min wait' },
  { legs: [walk(5), bus(22, 30)], told: '5 min walk' },
  { legs: [bus(0, 10), walk(1), walk(2)], told: '2 min walk' },
])('between the legs: $told', ({ legs, told }) => {
  draw(...legs);
  expect(screen.getByText(told)).toBeTruthy();
});

test('a bus tells its coming departures and where to get ready', () => {
  const steps = [{ name: 'Market' }, { name: 'School' }, { name: 'Hospital' }];
  const nextDepartures = [at(-2), at(3) + 30, at(18)].map((ts) => ({ ts }));
  draw(bus(3, 13, { steps, nextDepartures, routeShortName: '14', headsign: 'Hospital' }));
  expect(screen.getByText('Departs in 3, 18 min')).toBeTruthy();
  expect(screen.getByText('Ride 3 stops • 10 min')).toBeTruthy();
  expect(screen.getByText('After School')).toBeTruthy();
});

test('a bus that goes far ahead is told by the clock alone', () => {
  draw(bus(3622, 3632, { nextDepartures: [{ ts: at(3622) }, { ts: at(3637) }] }));
  expect(screen.queryByText(/Departs/)).toBeNull();
});

test('a bus without stops between goes nonstop', () => {
  draw(bus(3, 13, { steps: null }));
  expect(screen.getByText('Nonstop • 10 min')).toBeTruthy();
  expect(screen.queryByText(/After|Departs/)).toBeNull();
});

test('a ride folds its riders and its price away, and tells how it stands while under way', () => {
  const announce = jest.spyOn(screenReader, 'announce');
  const journey = draw(RIDE);
  expect(screen.getByText('Ride for 10 min')).toBeTruthy();
  expect(screen.getByText(/^latest/)).toBeTruthy();
  expect(screen.queryByText(/Dropoff in/)).toBeNull();
  expect(screen.queryByText('2 Adults, 1 Child')).toBeNull();
  fireEvent.press(screen.getByText('Trip Details'));
  expect(screen.getByText('2 Adults, 1 Child')).toBeTruthy();
  expect(screen.getByText('$4.50')).toBeTruthy();
  expect(announce).not.toHaveBeenCalled();
  screen.unmount();

  JourneyStore.setActiveJourney(journey);
  draw(RIDE);
  expect(screen.getByText('Dropoff in 9 min')).toBeTruthy();
  jest.advanceTimersByTime(1000);
  expect(announce.mock.calls).toEqual([['Dropoff in 9 min']]);
  screen.unmount();
  JourneyStore.endSession();
});

test.each([
  { status: 'cancelled', told: 'Ride cancelled' },
  { status: 'noDriversAvailable', told: 'No drivers available' },
])('a ride that is $status isn’t told as coming', ({ status, told }) => {
  draw({ ...RIDE, status }, bus(14, 30));
  expect(screen.getByText(told)).toBeTruthy();
});

test('an end without a name has its address once', () => {
  draw(walk(5), walk(5));
  expect(screen.getAllByText('1 Pine Street')).toHaveLength(1);
  expect(screen.getByText('Library')).toBeTruthy();
  expect(screen.getByText('9 Oak Street')).toBeTruthy();
});
