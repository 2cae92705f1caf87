/*
 * Works out what a trip would be like and cost, and keeps the result for a later booking.
 * makeOffer only computes; issue stores the offer in the world's map and hands out its estimate;
 * findOffer gets it back by the estimate's id. An offer that was made but not issued can't be
 * found. Times are Unix seconds on the world's clock.
 */
import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import { RequestIntentType } from '@/domain/enumerations/RequestIntentType';
import type { RiderType } from '@/domain/enumerations/RiderType';
import type { Count } from '@/domain/records/Count';
import type { Estimate } from '@/domain/records/Estimate';
import type { Position } from '@/domain/records/Geometry';
import type { Service } from '@/domain/records/Service';
import { cityOf } from './families/organizations';
import { newId } from './frame/ids';
import { perWorld } from './frame/perWorld';
import type { Owner } from './frame/Records';
import type { World } from './frame/World';
import { boardingSeconds, secondsToPickup } from './ride';
import { drive, fareOf, meetingPlace, windowAround } from './trip';

/** Where a rider wants to go, and with whom. */
export type TripWish = {
  pickupAddress: string;
  pickup: Position;
  dropoffAddress: string;
  dropoff: Position;
  riders: Count<RiderType>[];
  accessibilityFeatures: Count<AccessibilityFeature>[];
};

/** Neither: as soon as possible. */
export type TimeWish = { pickupTs?: number; dropoffTs?: number };

/** An estimate as the app gets it, with what a booking needs to know. */
export type Offer = {
  estimate: Estimate;
  owner: Required<Owner>;
  issuedTs: number;
  time: TimeWish;
  pickupTs: number;
  drivingSeconds: number;
  metres: number;
};

/**
 * Seconds until findOffer calls an offer expired. issue keeps it six times as long, 3600 seconds,
 * so that an expired offer can be told from an unknown one.
 */
const lifetime = 600;

const offers = perWorld(() => new Map<string, Offer>());

export function makeOffer(
  world: World,
  owner: Required<Owner>,
  service: Service,
  wish: TripWish,
  time: TimeWish,
): Offer {
  const city = cityOf(owner.organizationId);
  const { now } = world.clock;
  const pickup = meetingPlace(world, city, service, wish.pickup);
  const dropoff = meetingPlace(world, city, service, wish.dropoff);
  const { metres, seconds } = drive(
    city,
    pickup.location.coordinates,
    dropoff.location.coordinates,
  );
  const onBoard = boardingSeconds + seconds;
  // A wished pickup comes first. With a drop-off alone, the time on board is counted back: 600
  // seconds of driving and 45 of boarding put the pickup for 10:00:00 at 09:49:15. With neither,
  // the wait is 240 seconds divided by the speed, so 120 at speed 2.
  const pickupTs =
    time.pickupTs ??
    (time.dropoffTs === undefined
      ? now + Math.round(secondsToPickup / (world.options.speed ?? 1))
      : time.dropoffTs - onBoard);

  // meetingPlace is asked in the same way for both ends, so the walking line of the drop-off is
  // turned round. That happens on a copy, because reverse() would change the array that
  // meetingPlace returned.
  const estimate: Estimate = {
    id: newId(),
    serviceId: service.id,
    serviceName: service.name,
    lockedToDutyId: null,
    requestedPickupAddress: wish.pickupAddress,
    requestedPickupLocation: { type: 'Point', coordinates: wish.pickup },
    requestedDropoffAddress: wish.dropoffAddress,
    requestedDropoffLocation: { type: 'Point', coordinates: wish.dropoff },
    scheduledPickupAddress: pickup.address,
    scheduledPickupLocation: pickup.location,
    scheduledPickupStopId: pickup.stopId,
    scheduledDropoffAddress: dropoff.address,
    scheduledDropoffLocation: dropoff.location,
    scheduledDropoffStopId: dropoff.stopId,
    scheduledPickupRadius: null,
    pickupWalkingDuration: pickup.walkingSeconds,
    dropoffWalkingDuration: dropoff.walkingSeconds,
    pickupWalkingPolyline: pickup.walkingLine,
    dropoffWalkingPolyline: dropoff.walkingLine && {
      type: 'LineString',
      coordinates: [...dropoff.walkingLine.coordinates].reverse(),
    },
    estimatedPickupTime: windowAround(pickupTs),
    estimatedDropoffTime: windowAround(pickupTs + onBoard),
    riders: wish.riders,
    accessibilityFeatures: wish.accessibilityFeatures,
    ...fareOf(world, city, service, metres, wish.riders),
    intentType:
      time.dropoffTs === undefined ? RequestIntentType.LeaveAt : RequestIntentType.ArriveBy,
  };
  // The lifetime counts from here, not from the call of issue.
  return { estimate, owner, issuedTs: now, time, pickupTs, drivingSeconds: seconds, metres };
}

/** Keeps it for the booking. Those that nobody can book any more are forgotten. */
export function issue(world: World, offer: Offer): Estimate {
  const known = offers(world);
  // A Map is read in the order of insertion, so the oldest offers come first and the loop may stop
  // at the first that is young enough. This needs offers to be issued in the order in which they
  // were made.
  for (const [id, { issuedTs }] of known) {
    if (issuedTs >= world.clock.now - 6 * lifetime) break;
    known.delete(id);
  }
  known.set(offer.estimate.id, offer);
  return offer.estimate;
}

/** Undefined when it was never made, or not for this rider. */
export function findOffer(world: World, owner: Owner, estimateId: string) {
  const offer = offers(world).get(estimateId);
  if (!offer || offer.owner.riderId !== owner.riderId) return undefined;
  // Worked out anew at each call and not stored: an offer issued at 1000 has expired from 1600 on.
  return { ...offer, hasExpired: offer.issuedTs + lifetime <= world.clock.now };
}
