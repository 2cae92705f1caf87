import { isOnDemandLeg, shouldShowLatest } from '@/app/journeys/JourneyLegHelpers';
import { RequestHelper } from '@/app/rides/RequestHelper';
import { st } from '@/app/texts/st';
import { formatTimeAccordingToOrg } from '@/app/time/organizationTime';
import { LegMode } from '@/domain/enumerations/LegMode';
import type { Journey } from '@/domain/records/Journey';
import { HOUR, MINUTE } from '@/domain/time/units';
import { JourneyEstimateVariant } from './JourneyEstimateVariant';

const texts = st.components.journey.journeyEstimate;

/** Up to so many minutes ahead riders read minutes, from then on the clock. */
export const MINUTES_AHEAD = 30;

export function getTripLengthText(
  { scheduledStartTs, scheduledEndTs }: Journey,
  variant: JourneyEstimateVariant,
): string {
  const isHeader = variant === JourneyEstimateVariant.HEADER;
  const minutes = Math.trunc((scheduledEndTs - scheduledStartTs) / MINUTE);
  if (minutes <= HOUR / MINUTE) {
    const { headerTripDurationInMinutes, optionTripDurationInMinutes } = texts;
    return (isHeader ? headerTripDurationInMinutes : optionTripDurationInMinutes)({ minutes });
  }

  const [hours, rest] = [Math.trunc(minutes / 60), { minutes: minutes % 60 }];
  if (hours === 1) return (isHeader ? texts.headerTripDuration : texts.optionTripDuration)(rest);
  return (isHeader ? texts.headerTripDurationPlural : texts.optionTripDurationPlural)({
    hours,
    ...rest,
  });
}

/** When to leave, and when the ride comes if a walk leads to it. */
export function getDepartureText(journey: Journey): string {
  const [first, second] = journey.legs;
  const departure =
    first && isOnDemandLeg(first) ? getFirstPickupText(journey) : getLeaveText(journey);
  if (first?.mode !== LegMode.Walk || !second || !isOnDemandLeg(second)) return departure;
  return `${departure}, ${getNextPickupText(journey, second.estimatedPickupTime)}`;
}

export function getArrivalText({ scheduledEndTs, scheduledMaxEndTs }: Journey): string {
  const time = formatTime(scheduledEndTs);
  return shouldShowLatest(scheduledEndTs, scheduledMaxEndTs)
    ? texts.arrivalTimeWithLatest({ time, maxTime: formatTime(scheduledMaxEndTs) })
    : texts.arrivalTime({ time });
}

function getFirstPickupText({ scheduledStartTs, scheduledMaxStartTs }: Journey): string {
  const minutes = countMinutes(scheduledStartTs);
  const maxMinutes = countMinutes(scheduledMaxStartTs);
  if (minutes <= MINUTES_AHEAD) {
    return minutes === maxMinutes
      ? texts.pickupInMinutes({ minutes })
      : texts.pickupIntervalInMinutes({ minMinutes: minutes, maxMinutes });
  }
  const time = formatTime(scheduledStartTs);
  return scheduledStartTs === scheduledMaxStartTs
    ? texts.pickupTime({ time })
    : texts.pickupIntervalTime({ minTime: time, maxTime: formatTime(scheduledMaxStartTs) });
}

function getLeaveText({ scheduledStartTs }: Journey): string {
  const minutes = countMinutes(scheduledStartTs);
  return minutes <= MINUTES_AHEAD
    ? texts.leaveInMinutes({ minutes })
    : texts.leaveTime({ time: formatTime(scheduledStartTs) });
}

/** It turns to clock times a minute before the departure does. */
function getNextPickupText(
  { scheduledStartTs }: Journey,
  { ts, maxTs }: { ts: number; maxTs: number },
): string {
  if (countMinutes(scheduledStartTs) >= MINUTES_AHEAD) {
    const time = formatTime(ts);
    return ts === maxTs
      ? texts.scheduleForLaterPickupTime({ time })
      : texts.scheduleForLaterPickupIntervalTime({ time, latestTime: formatTime(maxTs) });
  }
  const [time, latestTime] = [countMinutes(ts), countMinutes(maxTs)];
  return time === latestTime
    ? texts.leaveNowPickupInMinutes({ time })
    : texts.leaveNowPickupIntervalInMinutes({ time, latestTime });
}

const countMinutes = (ts: number): number => RequestHelper.getMinutesUntilPickup(ts);

const formatTime = (value: number): string => formatTimeAccordingToOrg({ value });
