import { RequestHelper } from '@/app/rides/RequestHelper';
import { st } from '@/app/texts/st';
import { formatTimeAccordingToOrg } from '@/app/time/organizationTime';
import type { Estimate } from '@/domain/records/Estimate';
import type { TimeWindow } from '@/domain/records/TimeWindow';

const texts = st.components.rideOptionsCardBody;

export function calculatePickupTime({
  estimatedPickupTime,
}: Pick<Estimate, 'estimatedPickupTime'>) {
  const { low, high, time } = formatWindow(estimatedPickupTime);
  return { pickupTimeLow: low, pickupTimeHigh: high, pickupTime: time };
}

export function calculateDropoffTime({
  estimatedDropoffTime,
}: Pick<Estimate, 'estimatedDropoffTime'>) {
  const { low, high, time } = formatWindow(estimatedDropoffTime);
  return { dropoffTimeLow: low, dropoffTimeHigh: high, dropoffTime: time };
}

/** A window within one minute is told as that minute. */
export function getPickupTimeString(
  pickupTimeLow: string,
  pickupTimeHigh: string,
  pickupTime: string,
  showWindows: boolean,
): string {
  if (!showWindows) return texts.pickupTimeAround({ pickupTime });
  return pickupTimeLow === pickupTimeHigh
    ? texts.pickupTimeExact({ pickupTime })
    : texts.pickupTimeRange({ pickupTimeLow, pickupTimeHigh });
}

export function getDropoffTimeString(
  dropoffTimeLow: string,
  dropoffTimeHigh: string,
  dropoffTime: string,
  showWindows: boolean,
): string {
  if (!showWindows) return texts.dropoffTimeAround({ dropoffTime });
  return dropoffTimeLow === dropoffTimeHigh
    ? texts.dropoffTimeExact({ dropoffTime })
    : texts.dropoffTimeRange({ dropoffTimeLow, dropoffTimeHigh });
}

export function getFormattedTimeString(
  minTs: number,
  maxTs: number,
  ts: number,
  showWindows: boolean,
  end: 'Pickup' | 'Dropoff',
): string {
  const { low, high, time } = formatWindow({ minTs, maxTs, ts });
  const getText = end === 'Dropoff' ? getDropoffTimeString : getPickupTimeString;
  return getText(low, high, time, showWindows);
}

/** Whole minutes from now, each at least 1. */
export const getMinutesUntilPickupRange = ({ minTs, maxTs, ts }: TimeWindow) => ({
  pickupMinutesLow: RequestHelper.getMinutesUntilPickup(minTs),
  pickupMinutesHigh: RequestHelper.getMinutesUntilPickup(maxTs),
  pickupMinutes: RequestHelper.getMinutesUntilPickup(ts),
});

const formatWindow = ({ minTs, maxTs, ts }: TimeWindow) => ({
  low: formatTimeAccordingToOrg({ value: minTs }),
  high: formatTimeAccordingToOrg({ value: maxTs }),
  time: formatTimeAccordingToOrg({ value: ts }),
});
