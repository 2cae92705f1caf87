import type { Point } from '@/domain/records/Geometry';
import { isSameTrip, type TripIdentity } from './isSameTrip';

const place = (longitude: number): Point => ({ type: 'Point', coordinates: [longitude, 49.28] });
const booked: TripIdentity = {
  pickup: place(-123.1),
  dropoff: place(-123.05),
  ts: 1_800_000_000,
  riders: [{ type: 'adult', count: 1 }],
  accessibilityFeatures: [],
};

test.each<{ wish: string; change: Partial<TripIdentity>; isSame: boolean }>([
  { wish: 'from around the corner', change: { pickup: place(-123.102) }, isSame: true },
  { wish: 'some minutes later', change: { ts: booked.ts + 1200 }, isSame: true },
  { wish: 'a day later', change: { ts: booked.ts + 86_400 }, isSame: false },
  { wish: 'to another place', change: { dropoff: place(-123.06) }, isSame: false },
  { wish: 'back', change: { pickup: booked.dropoff, dropoff: booked.pickup }, isSame: false },
  { wish: 'for two', change: { riders: [{ type: 'adult', count: 2 }] }, isSame: false },
  {
    wish: 'with a wheelchair',
    change: { accessibilityFeatures: [{ type: 'wheelchair', count: 1 }] },
    isSame: false,
  },
])('who asks for a trip $wish means the booked one: $isSame', ({ change, isSame }) => {
  expect(isSameTrip(booked, { ...booked, ...change })).toBe(isSame);
});
