import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { SAME_BUS } from '@/app/rides/isSameTrip';
import { LegMode } from '@/domain/enumerations/LegMode';
import type { Journey, JourneyLeg } from '@/domain/records/Journey';
import { isTransitLeg } from './JourneyLegHelpers';

/**
 * Each search gives its journeys new ids. Those that an earlier search found too get their first ones
 * back, so that a rider's choice is found again.
 */
export function keepJourneyIds(
  journeys: readonly Journey[],
  knownJourneys: readonly Journey[],
): Journey[] {
  const pairs = journeys
    .flatMap((journey) =>
      knownJourneys
        .filter((known) => isSameAnswer(getMarks(journey), getMarks(known)))
        .map((known) => ({ journey, known, shift: getShift(journey, known) })),
    )
    .filter(({ shift }) => shift <= SAME_BUS)
    // With a bus every few minutes, each is the one whose time has moved least.
    .sort((one, other) => one.shift - other.shift);

  // Each id is given once, also when two journeys look the same.
  const firstIds = new Map<Journey, string>();
  const given = new Set<string>();
  for (const { journey, known } of pairs) {
    if (firstIds.has(journey) || given.has(known.id)) continue;
    firstIds.set(journey, known.id);
    given.add(known.id);
  }
  return journeys.map((journey) => ({ ...journey, id: firstIds.get(journey) ?? journey.id }));
}

/** By how many seconds the time of a bus has moved: of several, the one that has moved most. */
function getShift(one: Journey, other: Journey): number {
  const times = getBusTimes(other);
  return Math.max(0, ...getBusTimes(one).map((ts, at) => Math.abs(ts - times[at]!)));
}

/** A walk or a ride can begin at any time. The bus leaves with the rider or without. */
const getBusTimes = ({ legs }: Journey): number[] =>
  legs.filter(isTransitLeg).map(({ startTs }) => startTs);

const getMarks = (journey: Journey): unknown[] => [
  journey.requestedStartLocation,
  journey.requestedEndLocation,
  ...journey.legs.map(getLegMarks),
];

function getLegMarks(leg: JourneyLeg): unknown[] {
  if (leg.mode === LegMode.Walk) return [leg.mode];
  if (leg.mode === LegMode.OnDemand) {
    return [leg.mode, leg.serviceId, leg.requestedPickupLocation, leg.requestedDropoffLocation];
  }
  const { mode, routeShortName, routeLongName, pickupLocation, dropoffLocation } = leg;
  return [mode, routeShortName, routeLongName, pickupLocation, dropoffLocation];
}
