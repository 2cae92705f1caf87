import { RequestCancellationReason } from '@/domain/enumerations/RequestCancellationReason';
import { RequestCancelledBy } from '@/domain/enumerations/RequestCancelledBy';
import type { Position } from '@/domain/records/Geometry';
import type { Journey, JourneyLeg } from '@/domain/records/Journey';
import type { JourneyOptionLeg } from '@/domain/records/JourneyOption';
import type { RiderCall } from '../frame/Call';
import {
  list,
  mapping,
  nullable,
  object,
  oneOf,
  optional,
  text,
  whole,
  type Check,
} from '../frame/checks';
import { fail } from '../frame/Failure';
import { newId } from '../frame/ids';
import { defineRecords, type Owner, type Stored } from '../frame/Records';
import { route, type Family } from '../frame/route';
import type { World } from '../frame/World';
import { planJourneys } from '../journeyPlanner';
import { findOffer } from '../offers';
import { pay, payment } from '../pay';
import { isOpenAt } from '../serviceHours';
import { cityOf } from './organizations';
import { book, canBeCancelled, cancelRide, requests } from './requests';
import { flexServiceId, services } from './services';

const activeAhead = 900;

export const journeys = defineRecords<Journey>({
  name: 'journeys',
  word: 'journey',
  belongsTo: 'rider',
  present: ({ legs }, world, owner) => ({ legs: legs.map((leg) => legNow(world, owner, leg)) }),
});

export const journeysFamily: Family = {
  records: [journeys],
  routes: [
    route('GET journeyOptions', (call) => {
      const { query } = call;
      const wish = {
        start: readEnd(call, 'start'),
        end: readEnd(call, 'end'),
        ts: query.number('ts') ?? call.world.clock.now,
        isArriveBy: query.text('arriveBy') === 'true',
      };
      const city = cityOf(call.organizationId);
      const flex = call.record(services, flexServiceId(city));
      const isDriven = ({ mode, startTs }: JourneyOptionLeg) =>
        mode !== 'onDemand' || isOpenAt(flex, startTs);
      return { data: planJourneys(city, wish).filter(({ legs }) => legs.every(isDriven)) };
    }),
    route('GET journeys/active', (call) => {
      const { now } = call.world.clock;
      const active = call
        .records(journeys)
        .all()
        .filter((each) => !isPast(each, now) && each.scheduledMinStartTs <= now + activeAhead)
        .sort((a, b) => b.scheduledStartTs - a.scheduledStartTs);
      return { data: active };
    }),
    route('GET journeys', (call) => {
      const wantsPast = call.query.text('listType') === 'past';
      const { now } = call.world.clock;
      const all = call.records(journeys).all();
      return call.page(all.filter((journey) => isPast(journey, now) === wantsPast));
    }),
    route('GET journeys/{id}', (call) => call.record(journeys, call.params.id)),
    route('POST journeys', (call) => {
      const { journey, ...means } = call.body(journeyBooking);
      const owner = { organizationId: call.organizationId, riderId: call.riderId };
      const offers = journey.legs.flatMap((leg) => {
        if (leg.mode !== 'onDemand') return [];
        const offer = findOffer(call.world, owner, leg.estimateId);
        return offer && !offer.hasExpired
          ? [{ offer, leg }]
          : fail('BadRequestError', 'This offer has expired. Please choose again.');
      });
      const amount = offers.reduce((sum, { offer }) => sum + offer.estimate.fare.total, 0);
      pay(call.world, owner, means, { amount, tripTs: journey.scheduledStartTs });

      const requestIds = offers.map(({ offer, leg }) => {
        const { riders, accessibilityFeatures, notes, pickupNotes, dropoffNotes } = leg;
        const wish = { riders, accessibilityFeatures, notes, pickupNotes, dropoffNotes, ...means };
        return book(call.world, offer, wish).id;
      });
      const { riderId } = call;
      return call
        .records(journeys)
        .add({ ...journey, id: newId(), riderId, requestIds, cancelledTs: null });
    }),
    route('PATCH journeys/{id}', (call) => {
      const { cancellationReason, notes } = call.body(
        object({
          cancelledBy: oneOf({ rider: 'rider' }),
          cancellationReason: oneOf(RequestCancellationReason),
          notes: optional(nullable(text)),
        }),
      );
      const journey = call.record(journeys, call.params.id);
      const { now } = call.world.clock;
      if (isPast(journey, now)) fail('ConflictError', 'This journey can no longer be cancelled.');
      for (const requestId of journey.requestIds ?? []) {
        const ride = call.record(requests, requestId);
        if (!canBeCancelled(call.world, ride)) continue;
        cancelRide(call, ride, {
          cancelledBy: RequestCancelledBy.Rider,
          reason: cancellationReason,
          notes: notes ?? '',
          cancelledTs: now,
        });
      }
      return call.records(journeys).change(journey.id, { cancelledTs: now });
    }),
  ],
};

const isPast = ({ cancelledTs, scheduledMaxEndTs }: Stored<Journey>, now: number) =>
  cancelledTs !== null || scheduledMaxEndTs < now;

/** The app sends the whole journey that it has built; checked is what matters here. */
const journeyBooking: Check<{
  journey: Journey;
  paymentMethodId?: string | null;
  chargeId?: string;
}> = (value, name) => {
  const { paymentMethodId, chargeId, ...journey } = object({
    ...payment,
    scheduledStartTs: whole,
    scheduledMinStartTs: whole,
    scheduledMaxEndTs: whole,
    legs: list(mapping),
  })(value, name);
  return { journey: journey as unknown as Journey, paymentMethodId, chargeId };
};

/** What the platform adds to the legs of a booked journey. */
function legNow(world: World, owner: Owner, leg: JourneyLeg): JourneyLeg {
  if (leg.mode === 'walk') return leg;
  if (leg.mode !== 'onDemand') {
    // The first is the planned one.
    const nextDepartures = [0, 1, 2].map((times) => ({ ts: leg.initialStartTs + times * 900 }));
    return { ...leg, headsign: 'Hospital', nextDepartures };
  }
  const ride = requests(world)
    .of(owner)
    .all()
    .find(({ estimateId }) => estimateId === leg.estimateId);
  if (!ride) return leg;
  const { status, vehicleId, pickupEta, dropoffEta } = ride;
  return {
    ...leg,
    status,
    vehicleId,
    pickupEta: pickupEta ?? undefined,
    dropoffEta: dropoffEta ?? undefined,
  };
}

function readEnd({ query }: RiderCall, end: 'start' | 'end'): Position {
  const longitude = query.number(`${end}Longitude`);
  const latitude = query.number(`${end}Latitude`);
  return longitude === undefined || latitude === undefined
    ? fail('ValidationError', 'Please say where the journey begins and ends.')
    : [longitude, latitude];
}
