/*
 * Keeps the promotions that riders hold and lets a rider redeem each known code once. The promo
 * helper supplies the common fields, and the route and the seed lay their own expiry and usage
 * over them. Expiry is not written to a record but worked out from the clock at each reading.
 */
import { PromoAllocationStatus } from '@/domain/enumerations/PromoAllocationStatus';
import type { PromoAllocation } from '@/domain/records/PromoAllocation';
import { cities, type City } from '../cities';
import { object, text } from '../frame/checks';
import { fail } from '../frame/Failure';
import { defineRecords, type Fresh } from '../frame/Records';
import { route, type Family } from '../frame/route';
import { amountIn } from '../money';
import { cityOf } from './organizations';
import { seededOwner } from './riders';

const DAY = 86_400;

type Promo = PromoAllocation & { code: string };

const promoAllocations = defineRecords<Promo>({
  name: 'promoAllocations',
  word: 'promotion',
  belongsTo: 'rider',
  // Just an unused promotion can expire, so a used one stays used. At expiryTs itself it still
  // counts as unused, one second later it is expired.
  present: ({ status, expiryTs }, world) =>
    status === 'unused' && expiryTs < world.clock.now
      ? { status: PromoAllocationStatus.Expired }
      : {},
});

/** Codes that riders can redeem, for the terminal. */
export const promoCodes: Record<string, string> = {
  WELCOME: 'Welcome on board',
  SNOWDAY: 'Leave the car at home',
};

export const promosFamily: Family = {
  records: [promoAllocations],
  routes: [
    route('GET promoAllocations', (call) => call.page(call.records(promoAllocations).all())),
    route('POST promoAllocations', (call) => {
      const { code } = call.body(object({ code: text }));
      // A plain lookup would also find inherited members, so a code like "toString" would pass as
      // known. Upper and lower case matter.
      const promoDescription = Object.hasOwn(promoCodes, code) && promoCodes[code];
      if (!promoDescription) return fail('NotFoundError', 'There is no such code.');
      const own = call.records(promoAllocations);
      // Looks at all the rider's promotions whatever their status, so an expired code can't be
      // redeemed a second time.
      if (own.all().some((each) => each.code === code)) {
        fail('ConflictError', 'You have used this code already.');
      }
      const expiryTs = call.world.clock.now + 30 * DAY;
      // The description and expiry must follow the spread, as promo brings values of its own for
      // both.
      return own.add({ ...promo(cityOf(call.organizationId), code), promoDescription, expiryTs });
    }),
  ],
  seed(world, size) {
    if (size === 'empty') return;
    const { now } = world.clock;
    for (const city of cities) {
      const own = promoAllocations(world).of(seededOwner(city));
      own.add({
        ...promo(city, 'SPRING'),
        expiryTs: now + 20 * DAY,
        limitRides: 5,
        usesRedeemed: 2,
      });
      own.add({ ...promo(city, 'FRIEND'), expiryTs: now + 9 * DAY, promoDescription: '' });
      // Stored as unused with a date in the past, which the presenter turns into expired.
      own.add({ ...promo(city, 'AUTUMN'), expiryTs: now - 60 * DAY });
      own.add({
        ...promo(city, 'FIRST'),
        expiryTs: now + 90 * DAY,
        status: PromoAllocationStatus.Used,
        amountRedeemed: amountIn(city, 1000),
      });
    }
  },
};

/**
 * The expiryTs of 0 is there to be replaced: left as it is, the promotion would read as expired
 * from the start.
 */
const promo = (city: City, code: string): Fresh<Promo> => ({
  code,
  status: PromoAllocationStatus.Unused,
  expiryTs: 0,
  promoDescription: 'Spring rides',
  maxAmount: amountIn(city, 1000),
  amountRedeemed: 0,
  currency: city.currency,
  limitRides: null,
  usesRedeemed: 0,
});
