/*
 * Books rides and lets riders read, change and cancel them. A ride lives in two places under one
 * id: the request record holds what was booked, and ridePlans holds how the ride runs. The
 * presenter joins the two at each reading, so status, times and vehicle move on with the clock
 * without being written. Booking goes from offer to price check to payment, and then book stores
 * the record and its plan. Cancelling writes to the plan, not to the record.
 */
import { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import { RequestCancellationReason } from '@/domain/enumerations/RequestCancellationReason';
import { RequestCancelledBy } from '@/domain/enumerations/RequestCancelledBy';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { RiderType } from '@/domain/enumerations/RiderType';
import type { Insights } from '@/domain/records/Insights';
import type { CancellationDetails, Request } from '@/domain/records/Request';
import type { RequestFareEstimate } from '@/domain/records/RequestFareEstimate';
import { crewOf } from '../crews';
import type { RiderCall } from '../frame/Call';
import {
  list,
  mapping,
  nullable,
  object,
  oneOf,
  optional,
  text,
  withDefault,
} from '../frame/checks';
import { fail } from '../frame/Failure';
import { defineRecords, type Owner } from '../frame/Records';
import { route, type Family } from '../frame/route';
import type { World } from '../frame/World';
import { findOffer, type Offer } from '../offers';
import { methodOf, pay, payment } from '../pay';
import { isOver, planRide, rideAt } from '../ride';
import { fullVehicle, keepPlan, outsideProvider, ridePlans, rideScenarios } from '../ridePlans';
import { fareOf, windowAround } from '../trip';
import { refuseBanned, refuseTooMany } from './estimates';
import { cityOf } from './organizations';
import { paymentMethods } from './payments';
import { countOf } from './riders';
import { services } from './services';
import { refundToWallet } from './wallet';

/** What the clock makes of a ride is worked out at each reading, the rest is kept as booked. */
export const requests = defineRecords<Request>({
  name: 'requests',
  word: 'ride',
  belongsTo: 'rider',
  present: (request, world, owner) => {
    const plan = ridePlans(world).get(request.id);
    // A request has no plan for the moment between being added and keepPlan in book. It then reads
    // as stored.
    if (!plan) return {};
    const { status, pickupTs, dropoffTs, vehicle } = rideAt(plan, world.clock.now);
    // An accepted ride counts as matched even before a vehicle is known.
    const isMatched = vehicle !== null || status === RequestStatus.Accepted;
    const crew = vehicle === null ? null : crewOf(world, owner, vehicle);
    // Until the ride is matched, riders get time windows but no exact times. The latest dropoff is
    // 300 seconds, or five minutes, after the expected one. A review is asked for once the ride is
    // completed. The partner's fields come last, so that its fleet replaces the booked one.
    return {
      status,
      scheduledPickupTs: isMatched ? pickupTs : null,
      matchCutoffTs: plan.matchCutoffTs,
      estimatedPickupTime: windowAround(pickupTs),
      estimatedDropoffTime: windowAround(dropoffTs),
      pickupEta: isMatched ? pickupTs : null,
      dropoffEta: isMatched ? dropoffTs : null,
      dropoffEtaLatest: isMatched ? dropoffTs + 300 : null,
      vehicleId: crew && crew.vehicle.id,
      driver: crew && crew.driver,
      shouldRiderReview: request.shouldRiderReview && status === RequestStatus.Completed,
      cancellationDetails: (status === RequestStatus.Cancelled && plan.cancellation) || null,
      ...partnerOf(world, request.id, dropoffTs),
    };
  },
});

/**
 * Shared by the change itself and by its fare estimate, so both accept the same options. An option
 * left out stays as booked.
 */
const optionChange = {
  riders: optional(list(countOf(RiderType))),
  accessibilityFeatures: optional(list(countOf(AccessibilityFeature))),
};

const booking = object({
  estimateId: text,
  riders: list(countOf(RiderType)),
  accessibilityFeatures: withDefault(list(countOf(AccessibilityFeature)), []),
  paymentMethodTypeId: optional(nullable(text)),
  notes: optional(nullable(text)),
  pickupNotes: optional(nullable(text)),
  dropoffNotes: optional(nullable(text)),
  metadata: withDefault(mapping, {}),
  ...payment,
});
/**
 * Partial, so that book can also be called with a few of these fields or none. It has a fallback
 * for each one that it reads.
 */
type Booking = Partial<ReturnType<typeof booking>>;

export const requestsFamily: Family = {
  records: [requests],
  scenarios: rideScenarios,
  routes: [
    route('GET requests', (call) => {
      // Several statuses can be asked for at once, and they are compared with the status that the
      // clock gives, not with the stored one.
      const statuses = call.query.texts('status');
      const all = call.records(requests).all();
      return call.page(all.filter(({ status }) => !statuses || statuses.includes(status)));
    }),
    route('GET requests/{id}', (call) => call.record(requests, call.params.id)),
    route('POST requests', (call) => {
      const wish = call.body(booking);
      refuseBanned(call.world, call.riderId);
      const offer = findOffer(call.world, call, wish.estimateId);
      // An unknown offer and an expired one get the same answer.
      if (!offer || offer.hasExpired) {
        return fail('BadRequestError', 'This offer has expired. Please choose again.');
      }
      const { total } = offer.estimate.fare;
      // Refuses just when the ride has become dearer. With an offer of 400, a price of 440 now is
      // refused, while at 360 the rider still pays the offered 400.
      if (total < priceNow(call.world, offer)) {
        fail('InsufficientChargeError', 'The price has changed in the meantime.');
      }
      // Paying comes before booking, so a payment that fails leaves no ride behind.
      pay(call.world, ownerOf(call), wish, { amount: total, tripTs: offer.pickupTs });
      return book(call.world, offer, wish);
    }),
    route('PATCH requests/{id}', (call) => {
      const change = call.body(object({ ...optionChange, ...payment }));
      const request = call.record(requests, call.params.id);
      // Also checks that the ride can still be changed and has room, and throws before anything is
      // paid or written.
      const { fare, fareRedemptions, requiresNewCharge } = estimateChange(call, request, change);
      const { paymentMethodId, chargeId } = change;
      if (chargeId || paymentMethodId) {
        // The new payment covers the whole new fare, not the difference.
        pay(call.world, ownerOf(call), change, { amount: fare.total });
      } else if (requiresNewCharge && paymentMethodId === undefined) {
        fail('InsufficientChargeError', 'The price has changed in the meantime.');
      }
      const riders = change.riders ?? request.riders;
      // The riders are groups with a count, so 2 of one type and 1 of another make numRiders 3.
      // The former chargeId stays unless a new one was sent.
      return call.records(requests).change(request.id, {
        riders,
        numRiders: riders.reduce((sum, { count }) => sum + count, 0),
        accessibilityFeatures: change.accessibilityFeatures ?? request.accessibilityFeatures,
        fare,
        fareRedemptions,
        ...(chargeId && { chargeId }),
      });
    }),
    route('POST requests/{id}/fareEstimate', (call) =>
      estimateChange(call, call.record(requests, call.params.id), call.body(object(optionChange))),
    ),
    route('POST requests/{id}/cancellation', (call) => {
      // Everything here may be left out: the reason becomes Other, and notes that are missing or
      // null end up as empty text.
      const { reason, notes } = call.body(
        object({
          reason: withDefault(oneOf(RequestCancellationReason), RequestCancellationReason.Other),
          notes: withDefault(nullable(text), ''),
        }),
      );
      const request = call.record(requests, call.params.id);
      return cancelRide(call, request, {
        cancelledBy: RequestCancelledBy.Rider,
        reason,
        notes: notes ?? '',
        cancelledTs: call.world.clock.now,
      });
    }),
    route('GET requests/{id}/insights', (call): Insights => {
      const { status, travelDistance } = call.record(requests, call.params.id);
      if (status !== RequestStatus.Completed)
        fail('NotFoundError', 'There is nothing to tell yet.');
      // For 10,000 metres the baseline is 1900, the request 1045 and the total 2280. Both later
      // figures start from the rounded baseline.
      const baselineCarbonEmissions = Math.round(travelDistance * 0.19);
      return {
        baselineCarbonEmissions,
        requestCarbonEmissions: Math.round(baselineCarbonEmissions * 0.55),
        totalCarbonEmissions: Math.round(baselineCarbonEmissions * 1.2),
      };
    }),
    route('GET riders/{userId}/addressSuggestions', (call) => {
      // Newest rides first, and within a ride the dropoff before the pickup, so the last
      // destination heads the list.
      const ends = call
        .records(requests)
        .all()
        .sort((a, b) => b.requestedPickupTs - a.requestedPickupTs)
        .flatMap((ride) => [
          { address: ride.requestedDropoffAddress, location: ride.requestedDropoffLocation },
          { address: ride.requestedPickupAddress, location: ride.requestedPickupLocation },
        ]);
      // Keyed by address to drop repeats. A Map keeps a key where it first came in but takes the
      // later value, so an address ranks by its newest ride and has the location of its oldest.
      return { data: [...new Map(ends.map((end) => [end.address, end])).values()].slice(0, 10) };
    }),
  ],
};

/**
 * Calculates the fare afresh for the offer's own service, distance and riders, so a difference
 * from the offered total comes from what has changed in the world since.
 */
const priceNow = (world: World, { estimate, owner, metres }: Offer) =>
  fareOf(world, cityOf(owner.organizationId), { id: estimate.serviceId }, metres, estimate.riders)
    .fare.total;

/** Turns an offer into a ride, which runs from then on by the clock. */
export function book(
  world: World,
  offer: Offer,
  wish: Booking,
  bookedTs = world.clock.now,
): Request {
  const { estimate, owner, time, drivingSeconds, metres } = offer;
  // The estimate's id is taken out before the rest is copied, or it would land on the request as
  // the request's own id.
  const { id: estimateId, serviceId, ...trip } = estimate;
  // An offer with neither a pickup nor a dropoff time is for now, and its requested pickup is then
  // the moment of booking.
  const isForNow = time.pickupTs === undefined && time.dropoffTs === undefined;
  const service = services(world).get(serviceId);
  const riders = wish.riders ?? trip.riders;

  // The order of the fields matters: the estimate's come first so that the rider's wishes replace
  // them, and unknownYet closes the list so that a new ride starts as processing.
  const request = requests(world)
    .of(owner)
    .add({
      ...trip,
      estimateId,
      serviceId,
      riderId: owner.riderId,
      serviceBrand: { name: service.name, photoUrl: service.brandImageUrl ?? '' },
      requestedPickupTs: isForNow ? bookedTs : offer.pickupTs,
      requestedDropoffTs: time.dropoffTs ?? null,
      fleet: { supportUrl: service.linkedFleets[0]?.supportUrl ?? null },
      showPickupDropoffWindows: service.showPickupDropoffWindows,
      travelDistance: metres,
      riders,
      numRiders: riders.reduce((sum, { count }) => sum + count, 0),
      accessibilityFeatures: wish.accessibilityFeatures ?? trip.accessibilityFeatures,
      paymentMethodId: methodOf(world, owner, wish),
      paymentMethodTypeId: wish.paymentMethodTypeId ?? null,
      chargeId: wish.chargeId ?? null,
      notes: wish.notes ?? null,
      pickupNotes: wish.pickupNotes ?? null,
      dropoffNotes: wish.dropoffNotes ?? null,
      metadata: wish.metadata ?? {},
      createdAt: bookedTs,
      shouldRiderReview: true,
      ...unknownYet,
    });
  // Null tells planRide that no pickup time was asked for.
  const pickupTs = isForNow ? null : offer.pickupTs;
  const { speed } = world.options;
  // Needs the request's id, so the record has to be added first. An earlier bookedTs gives a ride
  // that may already be under way or over.
  keepPlan(world, request.id, planRide({ bookedTs, pickupTs, drivingSeconds, speed }));
  // Read again, because what add returned was made before there was a plan.
  return requests(world).get(request.id);
}

/** Told by the plan as soon as there is one. */
const unknownYet = {
  status: RequestStatus.Processing,
  scheduledPickupTs: null,
  matchCutoffTs: null,
  pickupEta: null,
  dropoffEta: null,
  dropoffEtaLatest: null,
  vehicleId: null,
  driver: null,
  isExternallyDispatched: false,
  externalUrl: null,
  cancellationDetails: null,
};

/**
 * A provider that is not listed here gets a domain made from its own name.
 */
const partnerDomains: Record<string, string> = { lyft: 'lyft.com', uber: 'uber.com' };

/** Rides that were still to be run when the scenario began are a partner's. */
function partnerOf(world: World, id: string, dropoffTs: number): Partial<Request> {
  const partner = outsideProvider(world);
  // A ride whose dropoff is at or before the start of the scenario stays as it was. With a start
  // at 1000, a dropoff at 1001 makes it the partner's.
  if (!partner || dropoffTs <= partner.since) return {};
  const domain = partnerDomains[partner.provider] ?? `${partner.provider}.example`;
  return {
    isExternallyDispatched: true,
    externalUrl: `https://ride.${domain}/${id}`,
    fleet: { supportUrl: `https://help.${domain}` },
  };
}

/**
 * Works out the fare of a change without writing anything, which lets the estimate route and the
 * PATCH route share it. Every refusal is thrown from here, so both routes turn down the same
 * changes.
 */
function estimateChange(
  call: RiderCall,
  request: Request,
  change: { riders?: Request['riders'] },
): RequestFareEstimate {
  const service = services(call.world).get(request.serviceId);
  // The status comes from the clock, so a ride stops being changeable without anyone writing to
  // it.
  if (![RequestStatus.Accepted, RequestStatus.Arriving].some((each) => each === request.status)) {
    fail('ConflictError', 'This ride can no longer be changed.');
  }
  if (fullVehicle(call.world)) {
    fail('ValidationError', 'There is no more room in the vehicle.');
  }
  const riders = change.riders ?? request.riders;
  refuseTooMany(service, riders);
  const city = cityOf(call.organizationId);
  // The distance is the booked one, so of all the options just the riders can move the price here.
  const changed = fareOf(call.world, city, service, request.travelDistance, riders);
  const isCharged = request.chargeId !== null || request.paymentMethodId !== null;
  // A ride counts as charged when it has a charge or a payment method. If its fare goes from 400
  // to 600 it needs a new charge, if it stays equal or falls it doesn't. A ride with neither, such
  // as one paid in cash, needs none.
  const requiresNewCharge = isCharged && changed.fare.total > request.fare.total;
  return { ...changed, requiresNewCharge };
}

/**
 * Needs a plan that isn't over and a rider who is not yet on the way.
 */
export function canBeCancelled(world: World, { id, status }: Request): boolean {
  const plan = ridePlans(world).get(id);
  return !!plan && !isOver(plan, world.clock.now) && status !== RequestStatus.InProgress;
}

export function cancelRide(
  call: RiderCall,
  request: Request,
  cancellation: CancellationDetails,
): CancellationDetails {
  const plan = ridePlans(call.world).get(request.id);
  if (!plan || !canBeCancelled(call.world, request)) {
    return fail('ConflictError', 'This ride can no longer be cancelled.');
  }
  // The cancellation is laid on a copy of the plan, and the presenter reads it from there. The
  // request record itself keeps its booked values.
  ridePlans(call.world).set(request.id, { ...plan, cancellation });
  refund(call, request);
  return cancellation;
}

/**
 * Gives back the full fare, but to the wallet alone. With another method, or with none, nothing is
 * paid back here.
 */
function refund(call: RiderCall, { paymentMethodId, fare }: Request): void {
  const method = paymentMethodId && call.records(paymentMethods).find(paymentMethodId);
  if (method && method.connectedAccountType === 'wallet') {
    refundToWallet(call.world, ownerOf(call), fare.total);
  }
}

const ownerOf = ({ organizationId, riderId }: Required<Owner>) => ({ organizationId, riderId });
