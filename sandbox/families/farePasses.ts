import { CreatedInterface } from '@/domain/enumerations/CreatedInterface';
import { FarePassAllocationStatus } from '@/domain/enumerations/FarePassAllocationStatus';
import { FarePassCalendarPeriod } from '@/domain/enumerations/FarePassCalendarPeriod';
import { FarePassStatus } from '@/domain/enumerations/FarePassStatus';
import { FarePassType } from '@/domain/enumerations/FarePassType';
import type { FarePass } from '@/domain/records/FarePass';
import type { FarePassAllocation } from '@/domain/records/FarePassAllocation';
import { cities, type City } from '../cities';
import { object, text } from '../frame/checks';
import { fail } from '../frame/Failure';
import { defineRecords, type Fresh } from '../frame/Records';
import { route, type Family } from '../frame/route';
import { amountIn, priceIn } from '../money';
import { pay, payment } from '../pay';
import { seededOwner } from './riders';

const DAY = 86_400;

const farePasses = defineRecords<FarePass>({
  name: 'farePasses',
  word: 'pass',
  belongsTo: 'organization',
  present: ({ cost }, world) => ({ cost: priceIn(world, cost) }),
});

const farePassAllocations = defineRecords<FarePassAllocation>({
  name: 'farePassAllocations',
  word: 'pass',
  belongsTo: 'rider',
  present: ({ status, endTs }, world) => {
    const isOver = status === 'active' && endTs !== null && endTs < world.clock.now;
    return isOver ? { status: FarePassAllocationStatus.Expired } : {};
  },
});

export const farePassesFamily: Family = {
  records: [farePasses, farePassAllocations],
  routes: [
    route('GET farePasses', (call) => {
      const status = call.query.text('status');
      const all = call.records(farePasses).all();
      return call.page(all.filter((pass) => !status || pass.status === status));
    }),
    route('GET farePassAllocations', (call) => {
      const status = call.query.text('status');
      const all = call.records(farePassAllocations).all();
      return call.page(all.filter((allocation) => !status || allocation.status === status));
    }),
    route('POST farePassAllocations', (call) => {
      const wish = call.body(object({ farePassId: text, ...payment }));
      const farePass = call.record(farePasses, wish.farePassId);
      if (farePass.status !== 'launched' || farePass.type === 'calendarBased') {
        fail('ConflictError', 'This pass is not for sale.');
      }
      const owner = { organizationId: call.organizationId, riderId: call.riderId };
      pay(call.world, owner, wish, { amount: farePass.cost });
      const { now } = call.world.clock;
      return call.records(farePassAllocations).add({
        farePass,
        status: FarePassAllocationStatus.Active,
        startTs: now,
        endTs: farePass.validDaysCount ? now + farePass.validDaysCount * DAY : null,
        chargeId: wish.chargeId,
        amountRedeemed: 0,
      });
    }),
  ],
  seed(world, size) {
    const { now } = world.clock;
    const { Active, Depleted, Expired, Deactivated } = FarePassAllocationStatus;
    for (const city of cities) {
      const [week, credit, month] = passesOf(city).map((pass) =>
        farePasses(world).of(city).add(pass),
      );
      if (size === 'empty' || !week || !credit || !month) continue;

      const own = farePassAllocations(world).of(seededOwner(city));
      const allocations: Partial<FarePassAllocation>[] = [
        { farePass: credit, status: Active, amountRedeemed: amountIn(city, 1200) },
        { farePass: month, status: Active, startTs: now + 5 * DAY, endTs: now + 35 * DAY },
        { farePass: credit, status: Depleted, amountRedeemed: credit.amount },
        { farePass: week, status: Expired, startTs: now - 40 * DAY, endTs: now - 33 * DAY },
        { farePass: week, status: Deactivated, startTs: now - 80 * DAY, notes: 'Refunded' },
      ];
      allocations.forEach((allocation, at) =>
        own.add({
          farePass: week,
          status: Active,
          startTs: null,
          endTs: null,
          createdAt: now - (100 - at) * DAY,
          ...allocation,
        }),
      );
    }
  },
};

function passesOf(city: City): Fresh<FarePass>[] {
  const common = {
    status: FarePassStatus.Launched,
    currency: city.currency,
    simpleTermsOfUse: 'For one person. Not refundable once used.',
    termsOfUseUrl: 'https://legal.example/passes',
    availableToInterfaces: [CreatedInterface.Rider],
  };
  return [
    {
      ...common,
      name: 'Seven days',
      description: 'As many rides as you like for a week.',
      color: '#1d5fa8',
      type: FarePassType.TimeBased,
      cost: amountIn(city, 2500),
      validDaysCount: 7,
    },
    {
      ...common,
      name: 'Ride credit',
      description: 'Pay 40, ride for 50.',
      color: '#3d8f6b',
      type: FarePassType.StoredValue,
      cost: amountIn(city, 4000),
      amount: amountIn(city, 5000),
    },
    {
      ...common,
      name: 'Calendar month',
      description: 'Sold at the customer centre.',
      color: '#b4540a',
      type: FarePassType.CalendarBased,
      cost: amountIn(city, 8000),
      calendarPeriod: FarePassCalendarPeriod.Monthly,
    },
  ];
}
