import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { RiderType } from '@/domain/enumerations/RiderType';
import type { Request } from '@/domain/records/Request';
import { RequestHelper } from './RequestHelper';

jest.mock('@/device/calendar', () => ({
  getDeviceCalendar: () => ({ timezone: 'UTC', uses24HourClock: true }),
}));

const NOW = Date.parse('2026-03-11T12:00:00Z') / 1000;
beforeEach(() => jest.useFakeTimers({ now: NOW * 1000 }));

const requestWith = (fields: Partial<Request>) => fields as Request;

test.each([
  { pickupEta: NOW + 3599, scheduledPickupTs: null, text: 'Driver arrives in 59 min' },
  { pickupEta: NOW + 3600, scheduledPickupTs: NOW + 4500, text: 'Driver arrives in 75 min' },
  { pickupEta: NOW - 300, scheduledPickupTs: NOW + 600, text: 'Driver arrives in 1 min' },
  { pickupEta: NOW + 7200, scheduledPickupTs: null, text: 'Driver is arriving' },
  { pickupEta: null, scheduledPickupTs: null, text: 'Driver is arriving' },
])(
  'a driver due at $pickupEta, scheduled for $scheduledPickupTs: "$text"',
  ({ text, ...times }) => {
    expect(RequestHelper.getAcceptedStatusText(requestWith(times))).toBe(text);
  },
);

test.each([
  { dropoffEta: null, text: "You're on your way", arrival: null },
  { dropoffEta: NOW + 185, text: 'Dropoff in 3 min', arrival: '12:03' },
  { dropoffEta: NOW + 59, text: 'Dropoff in 1 min', arrival: '12:00' },
  { dropoffEta: NOW, text: 'Dropoff in 1 min', arrival: 'Now' },
  { dropoffEta: NOW - 200, text: 'Dropoff in 1 min', arrival: 'Now' },
])('under way with the drop-off at $dropoffEta: "$text", "$arrival"', (row) => {
  const request = requestWith({ dropoffEta: row.dropoffEta });
  expect(RequestHelper.getInProgressStatusText(request)).toBe(row.text);
  expect(RequestHelper.getEstimatedArrival(request)).toBe(row.arrival);
});

test('adds the walks at both ends', () => {
  const request = requestWith({
    estimatedPickupTime: { ts: NOW + 600, minTs: NOW, maxTs: NOW },
    pickupWalkingDuration: 240,
    dropoffEtaLatest: NOW + 1800,
    dropoffWalkingDuration: 300,
  });
  expect(RequestHelper.getOriginEta(request)).toBe('12:06');
  expect(RequestHelper.getDestinationEta(request)).toBe('12:35');
  expect(RequestHelper.getLatestDropoff(request)).toBe('latest 12:30');
  expect(RequestHelper.getOriginEta({ ...request, pickupWalkingDuration: null })).toBe('12:10');
});

test.each([
  [350, "You'll be charged $3.50 more"],
  [-350, "You'll be charged $3.50 less"],
  [0, "You'll be charged the same amount"],
])('a fare change of %i: %s', (amount, text) => {
  expect(RequestHelper.getFareChange(amount, 'usd')).toBe(text);
});

test.each([
  [RiderType.Child, 0, 'Child'],
  [RiderType.Child, 1, 'Child'],
  [RiderType.Child, 2, 'Children'],
  ['astronaut' as RiderType, 2, 'astronaut'],
])('a rider of type %s, %i times: %s', (type, count, label) => {
  expect(RequestHelper.riderTypeToString({ type, count })).toBe(label);
});

test.each([
  ['https://ride.lyft.com/1?via=uber.com', 'Lyft'],
  ['ride.uber.com/1', 'Uber'],
  ['https://ride.UBER.com/1', undefined],
  ['', undefined],
  [null, undefined],
])('the ride at %s is run by %s', (externalUrl, provider) => {
  expect(RequestHelper.getLinkedOpenFleetProvider({ externalUrl })).toBe(provider);
});

test.each([
  ['HTTPS://Rides.example/1', 'HTTPS://Rides.example/1'],
  ['http://rides.example', 'http://rides.example'],
  ['rides.example/http://', 'https://rides.example/http://'],
])('the address %s opens as %s', (url, opened) => {
  expect(RequestHelper.enforceUrlScheme(url)).toBe(opened);
});

test('tells requests from journeys, and matched ones from the rest', () => {
  expect(RequestHelper.isTripRequest({ estimateId: null })).toBe(true);
  expect(RequestHelper.isTripRequest({ legs: [] })).toBe(false);
  expect(RequestHelper.onDemandRequestWasMatched(null)).toBe(false);
  expect(RequestHelper.onDemandRequestWasMatched({ status: RequestStatus.Processing })).toBe(false);
  expect(RequestHelper.onDemandRequestWasMatched({ status: RequestStatus.Arriving })).toBe(true);
});
