import { render, screen } from '@testing-library/react-native';
import type { Journey, JourneyLeg } from '@/domain/records/Journey';
import { JourneyEstimate } from './JourneyEstimate';
import { JourneyEstimateVariant } from './JourneyEstimateVariant';

const { OPTION, HEADER } = JourneyEstimateVariant;
const NOW = 1_800_000_000;
const MIN = 60;

beforeAll(() => {
  jest.useFakeTimers({ now: NOW * 1000 });
});

const WALK = { mode: 'walk', duration: 3 };
const BUS = { mode: 'bus', routeShortName: '14' };
const ride = (from = 14, to = from) => ({
  mode: 'onDemand',
  serviceName: 'Flex',
  estimatedPickupTime: { ts: NOW + from * MIN, maxTs: NOW + to * MIN },
});

/** In minutes from now. */
const journey = (
  legs: object[],
  start: number,
  end: number,
  { maxStart = start, maxEnd = end } = {},
) =>
  ({
    legs: legs as JourneyLeg[],
    scheduledStartTs: NOW + start * MIN,
    scheduledMaxStartTs: NOW + maxStart * MIN,
    scheduledEndTs: NOW + end * MIN,
    scheduledMaxEndTs: NOW + maxEnd * MIN,
  }) as Journey;

test.each([
  { minutes: 60, header: '60 min trip', option: '60 min' },
  { minutes: 61, header: '1 hour 1 min trip', option: '1 hour 1 min' },
  { minutes: 120, header: '2 hours 0 min trip', option: '2 hours 0 min' },
])('a journey of $minutes minutes takes $option', ({ minutes, header, option }) => {
  const { rerender } = render(
    <JourneyEstimate journey={journey([BUS], 0, minutes)} variant={HEADER} />,
  );
  expect(screen.getByText(header)).toBeTruthy();
  expect(screen.queryByText(/Leave/)).toBeNull();
  rerender(<JourneyEstimate journey={journey([BUS], 0, minutes)} variant={OPTION} />);
  expect(screen.getByText(option)).toBeTruthy();
});

test.each([
  { legs: [WALK, BUS], start: 0, told: /^Leave in 1 min$/ },
  { legs: [WALK, ride(14, 17)], start: 10, told: /^Leave in 10 min, pickup in 14-17 min$/ },
  { legs: [WALK, ride(14)], start: 10, told: /^Leave in 10 min, pickup in 14 min$/ },
  { legs: [WALK, ride(34)], start: 30, told: /^Leave in 30 min, pickup at \d+:\d+$/ },
  { legs: [WALK, ride(40, 45)], start: 31, told: /^Leave at \d+:\d+, pickup at \d+:\d+-/ },
  { legs: [ride()], start: 10, told: /^Pickup in 10 min$/ },
  { legs: [ride()], start: 10, bounds: { maxStart: 13 }, told: /^Pickup in 10-13 min$/ },
  { legs: [ride()], start: 31, bounds: { maxStart: 33 }, told: /^Pickup at \d+:\d+-\d+:\d+$/ },
  { legs: [BUS], start: 0, bounds: { maxEnd: 65 }, told: /^Arrival at \d+:\d+$/ },
  { legs: [BUS], start: 0, bounds: { maxEnd: 66 }, told: /^Arrival at \d+:\d+, latest / },
])('$told', ({ legs, start, bounds, told }) => {
  render(<JourneyEstimate journey={journey(legs, start, 60, bounds)} variant={OPTION} />);
  expect(screen.getByText(told)).toBeTruthy();
});

test('the legs stand in a row, each said as a whole', () => {
  render(<JourneyEstimate journey={journey([WALK, ride(), BUS], 0, 60)} variant={HEADER} />);
  const said = screen.getAllByRole('img').map(({ props }) => props['aria-label']);
  expect(said).toEqual(['Walk for 3 min', 'Flex On Demand', '14 Bus']);
  expect(screen.getAllByLabelText('then')).toHaveLength(2);
});
