import { RequestCancellationReason } from '@/domain/enumerations/RequestCancellationReason';
import { RequestCancelledBy } from '@/domain/enumerations/RequestCancelledBy';
import { RiderType } from '@/domain/enumerations/RiderType';
import type { Journey } from '@/domain/records/Journey';
import type { Request } from '@/domain/records/Request';
import { bookJourney } from '../bookJourney';
import { cities, type City } from '../cities';
import type { Owner } from '../frame/Records';
import type { Family } from '../frame/route';
import type { World } from '../frame/World';
import { moveAside } from '../geometry';
import { planJourneys } from '../journeyPlanner';
import { localInstant } from '../localTime';
import { makeOffer, type TimeWish, type TripWish } from '../offers';
import { addressAt, placesOf } from '../places';
import { ridePlans } from '../ridePlans';
import { journeys } from './journeys';
import { paymentMethods } from './payments';
import { book, requests } from './requests';
import { seededOwner } from './riders';
import { flexServiceId, services } from './services';

const DAY = 86_400;

/**
 * The trips of the seeded rider: past rides, one of them to be reviewed, scheduled ones, one on its
 * way, and journeys by bus before and after today.
 */
export const historyFamily: Family = {
  routes: [],
  seed(world, size) {
    if (size === 'empty') return;
    const { now } = world.clock;
    for (const city of cities) {
      const owner = seededOwner(city);
      const paymentMethodId = paymentMethods(world).of(owner).all()[0]?.id;
      const ride = (at: number, pickupTs: number, bookedTs: number) =>
        bookBetween(world, owner, city, at, { pickupTs }, { paymentMethodId, bookedTs });

      const past = size === 'large' ? 1000 : 14;
      for (let at = past; at > 0; at--) {
        const pickupTs = now - at * DAY + (at % 5) * 3600;
        const { id } = ride(at, pickupTs, pickupTs - 3600);
        if (at > 1 || size === 'calm') requests(world).change(id, { shouldRiderReview: false });
        if (at % 6 === 0) cancel(world, id, pickupTs - 600, at % 12 === 0);
      }

      const morning = localInstant(now, city.timezone, { days: 1, seconds: 8.5 * 3600 });
      ride(2, morning, now - DAY);
      ride(5, morning + 2 * DAY + 9 * 3600, now - DAY);
      if (city.currency === 'cad' && size !== 'calm') ride(3, now + 480, now - 1800);
      for (let at = 4; at < (size === 'large' ? 100 : 4); at++) ride(at, morning + at * DAY, now);

      const travel = (at: number, startTs: number, bookedTs: number) =>
        travelBetween(world, owner, city, at, startTs, bookedTs);
      const [before, after] = size === 'large' ? [60, 40] : [3, 2];
      for (let at = 1; at <= before; at++) {
        const startTs = now - (at * 4 + 0.3) * DAY;
        const { id, requestIds = [] } = travel(at, startTs, startTs - DAY);
        for (const ride of requestIds) requests(world).change(ride, { shouldRiderReview: false });
        if (at % 3 !== 2) continue;
        for (const ride of requestIds) cancel(world, ride, startTs - 3600, true);
        journeys(world).change(id, { cancelledTs: startTs - 3600 });
      }
      for (let at = 1; at <= after; at++) travel(at, morning + (at + 0.1) * DAY, now - DAY);
    }
  },
};

/** Books a ride between two of the city's places, chosen by a number, as the app would. */
export function bookBetween(
  world: World,
  owner: Required<Owner>,
  city: City,
  choice: number,
  time: TimeWish,
  { paymentMethodId, bookedTs }: { paymentMethodId?: string; bookedTs?: number } = {},
): Request {
  const service = services(world).get(flexServiceId(city));
  const offer = makeOffer(world, owner, service, wishBetween(city, choice), time);
  return book(world, offer, { paymentMethodId }, bookedTs);
}

/** As `bookBetween`, but by bus where one goes, with a walk or a ride to the stop. */
function travelBetween(
  world: World,
  owner: Required<Owner>,
  city: City,
  choice: number,
  startTs: number,
  bookedTs: number,
): Journey {
  const { pickup, dropoff } = wishBetween(city, choice);
  const wish = { start: pickup, end: dropoff, ts: Math.round(startTs), isArriveBy: false };
  const options = planJourneys(city, wish);
  // The walk alone comes first. It's all there is between places near the same stop.
  const option = options.at(-1 - (choice % 2)) ?? options[0];
  if (!option) throw new Error('Nothing leads there.');
  return journeys(world)
    .of(owner)
    .add(bookJourney(world, owner, city, option, bookedTs));
}

function wishBetween(city: City, choice: number): TripWish {
  // Those that lie well inside the service's zone.
  const places = placesOf(city).filter((_, at) => [0, 1, 2, 5, 6, 8].includes(at));
  const end = (at: number) => {
    // Beside the place, so that there is a short walk at both ends.
    const position = moveAside(places[at % places.length]?.position ?? city.centre, 60 * at, 130);
    return { position, address: addressAt(city, position) ?? '' };
  };
  const [from, to] = [end(choice), end(choice + 1 + (choice % 4))];
  return {
    pickupAddress: from.address,
    pickup: from.position,
    dropoffAddress: to.address,
    dropoff: to.position,
    riders: [{ type: RiderType.Adult, count: 1 }],
    accessibilityFeatures: [],
  };
}

function cancel(world: World, id: string, cancelledTs: number, isByRider: boolean): void {
  const plan = ridePlans(world).get(id);
  if (!plan) return;
  const cancellation = {
    cancelledBy: isByRider ? RequestCancelledBy.Rider : RequestCancelledBy.Driver,
    reason: isByRider
      ? RequestCancellationReason.ScheduleChange
      : RequestCancellationReason.LateDriver,
    notes: '',
    cancelledTs,
  };
  ridePlans(world).set(id, { ...plan, cancellation });
}
