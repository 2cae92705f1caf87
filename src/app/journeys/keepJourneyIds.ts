import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { LegMode } from '@/domain/enumerations/LegMode';
import type { Journey, JourneyLeg } from '@/domain/records/Journey';

/**
 * Each search gives its journeys new ids. Those that an earlier search found too get their first ones
 * back, so that a rider's choice is found again.
 */
export function keepJourneyIds(
  journeys: readonly Journey[],
  knownJourneys: readonly Journey[],
): Journey[] {
  const known = knownJourneys.map((journey) => ({ id: journey.id, marks: getMarks(journey) }));
  return journeys.map((journey) => {
    const marks = getMarks(journey);
    const at = known.findIndex((each) => isSameAnswer(each.marks, marks));
    // Each id is given once, also when two journeys look the same.
    const [same] = at < 0 ? [] : known.splice(at, 1);
    return same ? { ...journey, id: same.id } : journey;
  });
}

/** A walk or a ride can begin at any time. The bus leaves with the rider or without. */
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
  const { mode, routeShortName, routeLongName, pickupLocation, dropoffLocation, startTs } = leg;
  return [mode, routeShortName, routeLongName, pickupLocation, dropoffLocation, startTs];
}
