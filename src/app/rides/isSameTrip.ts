import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { whoRides } from '@/app/booking/whoRides';
import { arePointsEqual } from '@/domain/geography/pointEquality';
import type { Point } from '@/domain/records/Geometry';
import type { Request } from '@/domain/records/Request';
import { MINUTE } from '@/domain/time/units';

/** When a trip begins, as it was offered to the rider. */
export interface Departure {
  leavesNow: boolean;
  /** Null for a trip that leaves now, or with a bus. */
  plannedTs: number | null;
  /** Of a journey, in their order. */
  buses: readonly Bus[];
}

interface Bus {
  line: string;
  ts: number;
}

/** What a trip is to its rider, whoever drives it. */
export interface TripIdentity extends Partial<Pick<Request, 'riders' | 'accessibilityFeatures'>> {
  pickup: Point;
  dropoff: Point;
  /** When the rider wants to leave, or to arrive. */
  ts: number;
  departure: Departure;
}

/** In metres. The same place, found twice, need not lie at the very same point. */
const SAME_PLACE = 30;
/** In metres. A rider who leaves now may have moved on since their first try. */
const NEARBY = 200;
/** The next try of a rider who leaves now asks for a later ride. */
const SOON = 30 * MINUTE;
/** Between two looks, the offer of a planned ride moves by some minutes. */
const SAME_PLAN = 5 * MINUTE;
/** Two departures of a line that lie no further apart are one, whose time has moved with the traffic. */
export const SAME_BUS = 2 * MINUTE;

/** Whether a rider who asks for a trip means one that is booked already. */
export function isSameTrip(booked: TripIdentity, wanted: TripIdentity): boolean {
  const { leavesNow } = wanted.departure;
  return (
    isSameDeparture(booked.departure, wanted.departure) &&
    (!leavesNow || Math.abs(booked.ts - wanted.ts) <= SOON) &&
    arePointsEqual(booked.pickup, wanted.pickup, leavesNow ? NEARBY : SAME_PLACE) &&
    arePointsEqual(booked.dropoff, wanted.dropoff, SAME_PLACE) &&
    isSameAnswer(whoRides(booked.riders), whoRides(wanted.riders)) &&
    isSameAnswer(booked.accessibilityFeatures ?? [], wanted.accessibilityFeatures ?? [])
  );
}

const isSameDeparture = (booked: Departure, wanted: Departure): boolean =>
  booked.leavesNow === wanted.leavesNow &&
  Math.abs((booked.plannedTs ?? 0) - (wanted.plannedTs ?? 0)) < SAME_PLAN &&
  booked.buses.length === wanted.buses.length &&
  booked.buses.every(({ line, ts }, at) => {
    const bus = wanted.buses[at];
    return line === bus?.line && Math.abs(ts - bus.ts) <= SAME_BUS;
  });
