import { buildPoint } from '@/domain/geography/buildPoint';
import { BoardingTimeCalculator } from './boarding/BoardingTimeCalculator';
import { OffsetDirection } from './DomainLogicIndex';
import { Logger } from './logging/Logger';
import { RequestConstraintsBuilder } from './request/RequestConstraintsBuilder';
import { RequestConstraintUtils } from './request/RequestConstraintUtils';
import { EmptyVehicleSplittingSlotBinCalculator } from './slots/EmptyVehicleSplittingSlotBinCalculator';
import type { Slot } from './slots/Slot';
import { SlotOrdering } from './slots/SlotOrdering';
import { SlotPairMap } from './slots/SlotPairMap';

const station = buildPoint(-123.1, 49.28);
const clinic = buildPoint(-123.12, 49.26);
const eight = 1_800_000_000;

// Ana and Ben leave the station together; Ana gets off at the clinic, where Cem boards after a break.
const schedule: Slot[] = [
  {
    id: '7',
    type: 'dropoff',
    requestId: 'cem',
    scheduledTs: eight + 3600,
    scheduledLocation: station,
  },
  { id: '8', type: 'endLocation', dutyId: 'duty', scheduledTs: eight + 3600 },
  {
    id: '5',
    type: 'driverBreak',
    driverBreakId: 'tea',
    dutyId: 'duty',
    scheduledTs: eight + 1300,
    scheduledLocation: clinic,
  },
  {
    id: '6',
    type: 'pickup',
    requestId: 'cem',
    scheduledTs: eight + 2300,
    scheduledLocation: clinic,
  },
  {
    id: '3',
    type: 'dropoff',
    requestId: 'ana',
    scheduledTs: eight + 1200,
    scheduledLocation: clinic,
  },
  {
    id: '4',
    type: 'dropoff',
    requestId: 'ben',
    scheduledTs: eight + 1200,
    scheduledLocation: clinic,
  },
  { id: '2', type: 'pickup', requestId: 'ben', scheduledTs: eight, scheduledLocation: station },
  { id: '1', type: 'pickup', requestId: 'ana', scheduledTs: eight, scheduledLocation: station },
  { id: '0', type: 'startLocation', dutyId: 'duty', scheduledTs: eight },
];

test('a morning of one vehicle, from its slots to the time that each stop takes', () => {
  const slots = SlotOrdering.sortSlots(schedule);
  const bins = EmptyVehicleSplittingSlotBinCalculator.binByGeohash(slots);
  expect(bins.map((bin) => bin.slots.map(({ id }) => id).join(''))).toEqual([
    '0',
    '12',
    '34',
    '5',
    '6',
    '7',
    '8',
  ]);

  const service = {
    baseBoardingTime: 60,
    accessibilityFeatures: [{ type: 'walker' as const, defaultExtraBoardingTime: 30 }],
  };
  const requests = new Map([
    ['ana', { serviceId: 's', accessibilityFeatures: [{ type: 'walker' as const, count: 1 }] }],
    ['ben', { serviceId: 's' }],
    ['cem', { serviceId: 's' }],
  ]);
  const boardingTimes = BoardingTimeCalculator.calculateBoardingTimes(
    new Map([['s', service]]),
    bins,
    requests,
    new Map([['tea', { breakLength: 900 }]]),
    Logger.build('test'),
  );
  expect(boardingTimes).toEqual([0, 90, 90, 900, 60, 60, 0]);

  // Ben's drop-off is bounded by his pickup, and lies within that bound.
  const constraints = RequestConstraintsBuilder.buildLeaveAtMatched({
    id: 'ben',
    matchedPickupWindow: { min: eight - 300, desired: eight, max: eight + 300 },
    travelDuration: 1000,
    travelDurationFlexibility: 300,
  });
  expect(constraints.dropoffConstraint.direction).toBe(OffsetDirection.After);
  const [, , , , dropoff] = slots as [Slot, Slot, Slot, Slot, Slot];
  const base = new SlotPairMap(slots).getBase(dropoff, constraints.dropoffConstraint);
  expect(base).toEqual({ baseSlot: slots[2], baseIndex: 2 });
  const latest = RequestConstraintUtils.getLatestSchedulableDropoffTs(
    constraints,
    base?.baseSlot?.scheduledTs,
  );
  expect(latest).toBe(eight + 1600);
  expect(dropoff.scheduledTs).toBeLessThan(latest!);
});
