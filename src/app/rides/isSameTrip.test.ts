import type { Point } from '@/domain/records/Geometry';
import { type Departure, isSameTrip, type TripIdentity } from './isSameTrip';

const place = (longitude: number): Point => ({ type: 'Point', coordinates: [longitude, 49.28] });
const now: Departure = { leavesNow: true, plannedTs: null, buses: [] };
const planned: Departure = { leavesNow: false, plannedTs: 1_800_000_000, buses: [] };
const byBus = (ts: number, line = '5'): Departure => ({ ...now, buses: [{ line, ts }] });
const booked: TripIdentity = {
  pickup: place(-123.1),
  dropoff: place(-123.05),
  ts: 1_800_000_000,
  departure: now,
  riders: [{ type: 'adult', count: 1 }],
  accessibilityFeatures: [],
};
const AROUND_THE_CORNER = { pickup: place(-123.102) };
const NEXT_DOOR = { dropoff: place(-123.052) };
const SOME_METRES_ON = { pickup: place(-123.1002), dropoff: place(-123.0502) };
const LATER = { ts: booked.ts + 1200 };

test.each<{
  wish: string;
  departure?: Departure;
  change: Partial<TripIdentity>;
  isSame: boolean;
}>([
  { wish: 'from around the corner', change: AROUND_THE_CORNER, isSame: true },
  { wish: 'some minutes later', change: LATER, isSame: true },
  { wish: 'an hour later', change: { ts: booked.ts + 3600 }, isSame: false },
  { wish: 'to the next door', change: NEXT_DOOR, isSame: false },
  { wish: 'back', change: { pickup: booked.dropoff, dropoff: booked.pickup }, isSame: false },
  { wish: 'for two', change: { riders: [{ type: 'adult', count: 2 }] }, isSame: false },
  {
    wish: 'with a wheelchair',
    change: { accessibilityFeatures: [{ type: 'wheelchair', count: 1 }] },
    isSame: false,
  },
  { wish: 'for later', change: { departure: planned }, isSame: false },
  { wish: 'from some metres on', departure: planned, change: SOME_METRES_ON, isSame: true },
  { wish: 'from around the corner', departure: planned, change: AROUND_THE_CORNER, isSame: false },
  { wish: 'now', departure: planned, change: { departure: now }, isSame: false },
  {
    wish: 'whose offer has moved',
    departure: planned,
    change: { departure: { ...planned, plannedTs: 1_800_000_180 } },
    isSame: true,
  },
  {
    wish: 'five minutes later',
    departure: planned,
    change: { departure: { ...planned, plannedTs: 1_800_000_300 } },
    isSame: false,
  },
  {
    wish: 'by the same bus, which is late',
    departure: byBus(1_800_000_000),
    change: { departure: byBus(1_800_000_120) },
    isSame: true,
  },
  {
    wish: 'by the next bus',
    departure: byBus(1_800_000_000),
    change: { departure: byBus(1_800_000_180) },
    isSame: false,
  },
  {
    wish: 'by another line',
    departure: byBus(1_800_000_000),
    change: { departure: byBus(1_800_000_000, '7') },
    isSame: false,
  },
  { wish: 'by no bus', departure: byBus(1_800_000_000), change: { departure: now }, isSame: false },
])(
  'whoever asks for a trip $wish means the booked one: $isSame',
  ({ departure = now, change, isSame }) => {
    const trip = { ...booked, departure };
    expect(isSameTrip(trip, { ...trip, ...change })).toBe(isSame);
  },
);
