import { getLegsAfterRides } from '@/app/journeys/JourneyLegHelpers';
import type { JourneyLeg } from '@/domain/records/Journey';
import { describeNextStep } from './describeNextStep';

jest.mock('@/device/calendar', () => ({
  getDeviceCalendar: () => ({ timezone: 'UTC', uses24HourClock: true }),
}));

const ride = (status?: string) => ({ mode: 'onDemand', status });
const walk = { mode: 'walk', duration: 3 };
const bus = {
  mode: 'bus',
  routeShortName: '14',
  headsign: 'Hospital',
  startTs: Date.parse('2026-03-11T12:05Z') / 1000,
  pickupAddress: 'Pier',
};
const BUS = '14 Bus, Hospital, 12:05, Pier';

test.each([
  { legs: [ride('completed'), bus, walk], next: BUS },
  { legs: [ride('completed'), walk, bus], next: `Walk for 3 min, then ${BUS}` },
  { legs: [bus, ride('completed'), walk], next: 'Walk for 3 min' },
  { legs: [ride('inProgress'), bus], next: '' },
  { legs: [ride(), bus], next: '' },
  { legs: [ride('cancelled'), bus], next: '' },
  { legs: [ride('completed'), bus, ride('accepted'), walk], next: '' },
  { legs: [walk, bus], next: '' },
])('$legs: "$next"', ({ legs, next }) => {
  const journey = { legs: legs as unknown as JourneyLeg[] };
  expect(describeNextStep(getLegsAfterRides(journey))).toBe(next);
});
