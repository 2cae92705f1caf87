import { LegMode } from '@/domain/enumerations/LegMode';
import { RiderType } from '@/domain/enumerations/RiderType';
import { ServiceType } from '@/domain/enumerations/ServiceType';
import type { Journey, JourneyLeg } from '@/domain/records/Journey';
import type { JourneyOption, JourneyOptionLeg } from '@/domain/records/JourneyOption';
import type { City } from './cities';
import { book } from './families/requests';
import { flexServiceId, services } from './families/services';
import { newId } from './frame/ids';
import type { Owner } from './frame/Records';
import type { World } from './frame/World';
import { makeOffer } from './offers';

type Rider = Required<Owner>;
const riders = [{ type: RiderType.Adult, count: 1 }];

/** Books what the planner offers, with its ride, as the app would. */
export function bookJourney(
  world: World,
  owner: Rider,
  city: City,
  option: JourneyOption,
  bookedTs: number,
): Omit<Journey, 'id'> {
  const legs = option.legs.map((leg) => bookLeg(world, owner, city, leg, bookedTs));
  const { scheduledStartTs: start, scheduledEndTs: end } = option;
  return {
    riderId: owner.riderId,
    createdInterface: option.createdInterface,
    intentType: option.intentType,
    requestedTs: start,
    requestedStartLocation: option.requestedStartLocation,
    requestedStartAddress: option.requestedStartAddress ?? '',
    requestedStartLocationName: option.requestedStartAddress ?? '',
    requestedEndLocation: option.requestedEndLocation,
    requestedEndAddress: option.requestedEndAddress ?? '',
    requestedEndLocationName: option.requestedEndAddress ?? '',
    scheduledStartTs: start,
    scheduledMinStartTs: start,
    scheduledMaxStartTs: start,
    scheduledEndTs: end,
    scheduledMinEndTs: end,
    scheduledMaxEndTs: end + 480,
    initialScheduledStartTs: start,
    initialScheduledMinStartTs: start,
    initialScheduledMaxStartTs: start,
    initialScheduledEndTs: end,
    initialScheduledMinEndTs: end,
    initialScheduledMaxEndTs: end + 480,
    riders,
    accessibilityFeatures: [],
    legs: legs.map(({ leg }) => leg),
    requestIds: legs.flatMap(({ requestId }) => requestId ?? []),
    cancelledTs: null,
  };
}

function bookLeg(
  world: World,
  owner: Rider,
  city: City,
  planned: JourneyOptionLeg,
  bookedTs: number,
): { leg: JourneyLeg; requestId?: string } {
  const { mode, startTs, endTs, polyline = '', travelDistanceM } = planned;
  if (mode === 'walk') {
    const duration = Math.ceil(planned.duration / 60);
    return { leg: { mode, duration, polyline, travelDistanceM } };
  }
  const { pickupLocation, dropoffLocation, pickupAddress = '', dropoffAddress = '' } = planned;
  if (!pickupLocation || !dropoffLocation) throw new Error('This leg leads nowhere.');
  if (mode !== 'onDemand') {
    const leg: JourneyLeg = {
      ...planned,
      mode: LegMode.Bus,
      polyline,
      pickupLocation,
      dropoffLocation,
      pickupAddress,
      dropoffAddress,
      startMinTs: startTs,
      startMaxTs: startTs,
      endMinTs: endTs,
      endMaxTs: endTs,
      initialStartTs: startTs,
      initialStartMinTs: startTs,
      initialStartMaxTs: startTs,
      initialEndTs: endTs,
      initialEndMinTs: endTs,
      initialEndMaxTs: endTs,
      nextDepartures: [],
    };
    return { leg };
  }

  const service = services(world).get(flexServiceId(city));
  const wish = {
    pickupAddress,
    pickup: pickupLocation.coordinates,
    dropoffAddress,
    dropoff: dropoffLocation.coordinates,
    riders,
    accessibilityFeatures: [],
  };
  const offer = makeOffer(world, owner, service, wish, { pickupTs: startTs });
  const ride = book(world, offer, {}, bookedTs);
  const { id: estimateId, ...estimate } = offer.estimate;
  const leg: JourneyLeg = {
    ...estimate,
    id: newId(),
    mode,
    estimateId,
    serviceBrand: ride.serviceBrand,
    serviceType: ServiceType.OnDemand,
    conditionalEligibility: { approvals: [], groupConditions: [] },
    riderId: owner.riderId,
    numRiders: ride.numRiders,
    paymentMethodId: ride.paymentMethodId,
    paymentMethodTypeId: ride.paymentMethodTypeId,
    priceAmount: estimate.fare.total,
    priceTax: 0,
    priceCurrency: estimate.fare.currency,
    notes: null,
    pickupNotes: null,
    dropoffNotes: null,
    requestedPickupTs: startTs,
    requestedDropoffTs: endTs,
    requestedFlexibility: 0,
    scheduledPickupTs: startTs,
    scheduledDropoffRadius: null,
    originalRequestedTs: startTs,
    travelDistance: travelDistanceM,
    travelDuration: planned.duration,
    travelDurationFlexibility: 0,
  };
  return { leg, requestId: ride.id };
}
