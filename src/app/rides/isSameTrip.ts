import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { arePointsEqual } from '@/domain/geography/pointEquality';
import type { Point } from '@/domain/records/Geometry';
import type { Request } from '@/domain/records/Request';
import { MINUTE } from '@/domain/time/units';

/** When a trip begins, as it was offered to the rider. */
export interface Departure {
  leavesNow: boolean;
  /** What can't shift: the time of a planned ride, the buses of a journey. Else empty. */
  fixed: string;
}

/** What a trip is to its rider, whoever drives it. */
export interface TripIdentity extends Pick<Request, 'riders' | 'accessibilityFeatures'> {
  pickup: Point;
  dropoff: Point;
  /** When the rider wants to leave, or to arrive. */
  ts: number;
  departure: Departure;
}

/** In metres. The same place, found twice, need not lie at the very same point. */
const SAME_PLACE = 30;
/** In metres. Whoever leaves now may have moved on since their first try. */
const NEARBY = 200;
/** The next try of a rider who leaves now asks for a later ride. */
const SOON = 30 * MINUTE;

/** Whether a rider who asks for a trip means one that is booked already. */
export function isSameTrip(booked: TripIdentity, wanted: TripIdentity): boolean {
  const { leavesNow } = wanted.departure;
  return (
    isSameAnswer(booked.departure, wanted.departure) &&
    (!leavesNow || Math.abs(booked.ts - wanted.ts) <= SOON) &&
    arePointsEqual(booked.pickup, wanted.pickup, leavesNow ? NEARBY : SAME_PLACE) &&
    arePointsEqual(booked.dropoff, wanted.dropoff, SAME_PLACE) &&
    isSameAnswer(booked.riders, wanted.riders) &&
    isSameAnswer(booked.accessibilityFeatures, wanted.accessibilityFeatures)
  );
}
