import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { arePointsEqual } from '@/domain/geography/pointEquality';
import type { Point } from '@/domain/records/Geometry';
import type { Request } from '@/domain/records/Request';
import { MINUTE } from '@/domain/time/units';

/** What a trip is to its rider, whoever drives it. */
export interface TripIdentity extends Pick<Request, 'riders' | 'accessibilityFeatures'> {
  pickup: Point;
  dropoff: Point;
  /** When the rider wants to leave, or to arrive. */
  ts: number;
}

/** In metres: who asks from where they stand has moved since. */
const NEARBY = 200;
/** The ride options also lie this long before and after the time that was asked for. */
const SOON = 30 * MINUTE;

/** Whether a rider who asks for a trip means one that is booked already. */
export const isSameTrip = (booked: TripIdentity, wanted: TripIdentity): boolean =>
  arePointsEqual(booked.pickup, wanted.pickup, NEARBY) &&
  arePointsEqual(booked.dropoff, wanted.dropoff, NEARBY) &&
  Math.abs(booked.ts - wanted.ts) <= SOON &&
  isSameAnswer(booked.riders, wanted.riders) &&
  isSameAnswer(booked.accessibilityFeatures, wanted.accessibilityFeatures);
