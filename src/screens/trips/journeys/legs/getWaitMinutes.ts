import { isOnDemandLeg, isTransitLeg } from '@/app/journeys/JourneyLegHelpers';
import type { JourneyLeg } from '@/domain/records/Journey';
import { MINUTE } from '@/domain/time/units';

/** How long the rider waits after the walk at this place of the journey. Unknown at both ends. */
export function getWaitMinutes(legs: readonly JourneyLeg[], at: number): number | undefined {
  const [previous, walk, next] = [legs[at - 1], legs[at], legs[at + 1]];
  const endTs = previous && getEndTs(previous);
  const startTs = next && getStartTs(next);
  if (!endTs || !startTs || !walk || !('duration' in walk)) return undefined;
  return Math.max(0, Math.floor((startTs - endTs) / MINUTE) - walk.duration);
}

const getStartTs = (leg: JourneyLeg): number | undefined => {
  if (isOnDemandLeg(leg)) return leg.requestedPickupTs;
  return isTransitLeg(leg) ? leg.startTs : undefined;
};

const getEndTs = (leg: JourneyLeg): number | undefined => {
  if (isOnDemandLeg(leg)) return leg.requestedDropoffTs;
  return isTransitLeg(leg) ? leg.endTs : undefined;
};
