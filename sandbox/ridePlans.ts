import { RequestCancellationReason } from '@/domain/enumerations/RequestCancellationReason';
import { RequestCancelledBy } from '@/domain/enumerations/RequestCancelledBy';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { number, oneOf, optional, text, withDefault } from './frame/checks';
import { perWorld } from './frame/perWorld';
import { defineScenario } from './frame/scenario';
import type { World } from './frame/World';
import { breakDown, delay, isOver, rideAt, type RidePlan } from './ride';

/** By request id. */
export const ridePlans = perWorld(() => new Map<string, RidePlan>());

type Change = (plan: RidePlan, now: number) => RidePlan;

const changeRunningRides = (world: World, change: Change) => {
  const { now } = world.clock;
  for (const [id, plan] of ridePlans(world)) {
    if (!isOver(plan, now)) ridePlans(world).set(id, change(plan, now));
  }
};

export const noDrivers = defineScenario(
  'noDrivers',
  { at: withDefault(oneOf({ search: 'search', estimate: 'estimate' }), 'search') },
  {
    onTurnOn: (world) =>
      changeRunningRides(world, (plan, now) =>
        rideAt(plan, now).status === RequestStatus.Processing ? findNobody(plan) : plan,
      ),
  },
);

const cancelledByOrganization = defineScenario(
  'cancelledByOrganization',
  {
    after: withDefault(number, 60),
    cancelledBy: withDefault(oneOf(RequestCancelledBy), RequestCancelledBy.Admin),
    reason: withDefault(oneOf(RequestCancellationReason), RequestCancellationReason.Other),
  },
  { onTurnOn: (world) => changeRunningRides(world, (plan, now) => cancelLater(world, plan, now)) },
);

const disruption = defineScenario(
  'disruption',
  { after: withDefault(number, 60), seconds: withDefault(number, 120) },
  { onTurnOn: (world) => changeRunningRides(world, (plan, now) => breakLater(world, plan, now)) },
);

const delayed = defineScenario(
  'delayed',
  { seconds: withDefault(number, 600) },
  {
    onTurnOn: (world, { seconds }) =>
      changeRunningRides(world, (plan, now) => delay(plan, now, seconds)),
  },
);

export const offRoute = defineScenario('offRoute', {
  metres: withDefault(number, 150),
  seconds: withDefault(number, 30),
});
export const outsideProvider = defineScenario('outsideProvider', {
  provider: withDefault(text, 'lyft'),
});
export const fullVehicle = defineScenario('fullVehicle', {});
export const bannedRider = defineScenario('bannedRider', { riderId: optional(text) });

/** Always on, as if it were not there: rides run by themselves. */
const ride = defineScenario('ride', {});

export const rideScenarios = [
  ride,
  noDrivers,
  cancelledByOrganization,
  disruption,
  delayed,
  offRoute,
  outsideProvider,
  fullVehicle,
  bannedRider,
];

/** A ride booked while scenarios are on meets them from the start. */
export function keepPlan(world: World, requestId: string, plan: RidePlan): void {
  const matched = noDrivers(world) ? findNobody(plan) : plan;
  const broken = breakLater(world, matched, plan.bookedTs);
  ridePlans(world).set(requestId, cancelLater(world, broken, plan.bookedTs));
}

const findNobody = (plan: RidePlan): RidePlan => ({
  ...plan,
  isUnmatched: true,
  matchCutoffTs: plan.matchCutoffTs ?? plan.pickupTs - 600,
});

function cancelLater(world: World, plan: RidePlan, now: number): RidePlan {
  const settings = cancelledByOrganization(world);
  if (!settings) return plan;
  const { after, cancelledBy, reason } = settings;
  return { ...plan, cancellation: { cancelledBy, reason, notes: '', cancelledTs: now + after } };
}

function breakLater(world: World, plan: RidePlan, now: number): RidePlan {
  const settings = disruption(world);
  return settings ? breakDown(plan, now + settings.after, settings.seconds) : plan;
}
