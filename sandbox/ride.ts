import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { CancellationDetails } from '@/domain/records/Request';

/**
 * How a ride runs, as data: its state at any moment follows from this and the clock. A ride for now meets
 * its rider four minutes after it was booked; one for later gets its vehicle a quarter of an hour ahead.
 */
export type RidePlan = {
  bookedTs: number;
  isForNow: boolean;
  /** So many times as fast as in life. */
  speed: number;
  /** When the vehicle reaches the pickup. */
  pickupTs: number;
  drivingSeconds: number;
  /** End of the search for a vehicle. */
  matchCutoffTs: number | null;
  /** No vehicle will be found. */
  isUnmatched: boolean;
  /** Perhaps in the future. */
  cancellation?: CancellationDetails;
  /** The vehicle breaks down, and another comes. */
  disruption?: { fromTs: number; toTs: number; pickupTsBefore: number };
};

export type RideState = {
  status: RequestStatus;
  pickupTs: number;
  dropoffTs: number;
  /** Which of the vehicles on the way; null without one. */
  vehicle: 0 | 1 | null;
};

export const secondsToPickup = 240;
const secondsToMatch = 10;
const secondsToMatchCutoff = 120;
const assignedAhead = 900;
const arrivingAhead = 60;
export const boardingSeconds = 45;
const breakdownPickupSeconds = 240;

export function planRide(ride: {
  bookedTs: number;
  /** Null: as soon as possible. */
  pickupTs: number | null;
  drivingSeconds: number;
  speed?: number;
}): RidePlan {
  const { bookedTs, pickupTs, drivingSeconds, speed = 1 } = ride;
  const isForNow = pickupTs === null;
  return {
    bookedTs,
    isForNow,
    speed,
    drivingSeconds,
    pickupTs: pickupTs ?? bookedTs + Math.round(secondsToPickup / speed),
    matchCutoffTs: isForNow ? bookedTs + Math.round(secondsToMatchCutoff / speed) : null,
    isUnmatched: false,
  };
}

export function rideAt(plan: RidePlan, now: number): RideState {
  const { bookedTs, speed, disruption, cancellation, matchCutoffTs } = plan;
  const isBeforeBreakdown = disruption !== undefined && now < disruption.fromTs;
  const pickupTs = isBeforeBreakdown ? disruption.pickupTsBefore : plan.pickupTs;
  const dropoffTs = pickupTs + Math.round((boardingSeconds + plan.drivingSeconds) / speed);
  const at = (status: RequestStatus, vehicle: RideState['vehicle'] = null) => ({
    status,
    pickupTs,
    dropoffTs,
    vehicle,
  });

  if (cancellation && cancellation.cancelledTs <= Math.min(now, dropoffTs)) {
    return at(RequestStatus.Cancelled);
  }
  if (plan.isUnmatched) {
    const isSearching = now < (matchCutoffTs ?? pickupTs);
    return at(isSearching ? RequestStatus.Processing : RequestStatus.NoDriversAvailable);
  }
  if (disruption && !isBeforeBreakdown && now < disruption.toTs) {
    return at(RequestStatus.ServiceDisruption);
  }
  if (plan.isForNow && now < bookedTs + secondsToMatch / speed) return at(RequestStatus.Processing);

  const vehicle = disruption && !isBeforeBreakdown ? 1 : 0;
  const isAssigned = plan.isForNow || now >= pickupTs - assignedAhead / speed;
  if (now < pickupTs - arrivingAhead / speed) {
    return at(RequestStatus.Accepted, isAssigned ? vehicle : null);
  }
  if (now < pickupTs + boardingSeconds / speed) return at(RequestStatus.Arriving, vehicle);
  return at(now < dropoffTs ? RequestStatus.InProgress : RequestStatus.Completed, vehicle);
}

const finalStatuses: RequestStatus[] = [
  RequestStatus.Cancelled,
  RequestStatus.Completed,
  RequestStatus.NoDriversAvailable,
];

export const isOver = (plan: RidePlan, now: number) =>
  finalStatuses.includes(rideAt(plan, now).status);

/** The rest of the ride happens so much later. */
export function delay(plan: RidePlan, now: number, seconds: number): RidePlan {
  return rideAt(plan, now).status === RequestStatus.InProgress
    ? { ...plan, drivingSeconds: plan.drivingSeconds + seconds * plan.speed }
    : { ...plan, pickupTs: plan.pickupTs + seconds };
}

export function breakDown(plan: RidePlan, fromTs: number, seconds: number): RidePlan {
  const toTs = fromTs + seconds;
  return {
    ...plan,
    disruption: { fromTs, toTs, pickupTsBefore: plan.pickupTs },
    pickupTs: toTs + Math.round(breakdownPickupSeconds / plan.speed),
  };
}

/** The same ride, moved in time so that it is in this state now. */
export function inState(
  plan: RidePlan,
  now: number,
  status: RequestStatus,
  cancellation: Omit<CancellationDetails, 'cancelledTs'>,
): RidePlan {
  const { speed, drivingSeconds } = plan;
  const fresh = planRide({ bookedTs: now, pickupTs: null, drivingSeconds, speed });
  const moved = (secondsAgo: number) =>
    planRide({ bookedTs: now - secondsAgo / speed, pickupTs: null, drivingSeconds, speed });

  switch (status) {
    case RequestStatus.Processing:
      return fresh;
    case RequestStatus.Accepted:
      return moved(secondsToMatch);
    case RequestStatus.Arriving:
      return moved(secondsToPickup - arrivingAhead);
    case RequestStatus.InProgress:
      return moved(secondsToPickup + boardingSeconds);
    case RequestStatus.Completed:
      return moved(secondsToPickup + boardingSeconds + drivingSeconds);
    case RequestStatus.NoDriversAvailable:
      return { ...moved(secondsToMatchCutoff), isUnmatched: true };
    case RequestStatus.ServiceDisruption:
      return breakDown(moved(secondsToMatch), now, 120);
    case RequestStatus.Cancelled:
      return { ...plan, cancellation: { ...cancellation, cancelledTs: now } };
  }
}
