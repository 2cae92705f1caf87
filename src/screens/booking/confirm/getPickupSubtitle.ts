import type { EstimateInput } from '@/app/booking/EstimateInput';
import { st } from '@/app/texts/st';
import { getTimezones } from '@/app/time/organizationTime';
import { getDateFormatted, getMonthDateFromString } from '@/app/time/timeTexts';
import type { Estimate } from '@/domain/records/Estimate';
import type { EstimateService } from '@/domain/records/EstimateService';
import { getMinutesUntilPickupRange } from '../time/estimateTimes';

const texts = st.components.rideOptionsCard;

/**
 * The day of the pickup and, for whoever leaves now, in how many minutes it is. The day goes by the
 * organisation's clock, as the times below it do.
 */
export function getPickupSubtitle(
  { requestedPickupTs, requestedDropoffTs }: EstimateInput,
  { estimatedPickupTime }: Pick<Estimate, 'estimatedPickupTime'>,
  service: Pick<EstimateService, 'serviceShowPickupDropoffWindows'> | null,
): string {
  const isScheduled = !!requestedPickupTs || !!requestedDropoffTs;
  const day = getDateFormatted(estimatedPickupTime.ts, isScheduled, getTimezones().orgTimezone);
  const pickupDate = getMonthDateFromString(day);
  if (isScheduled) return texts.scheduledButtonSubtitle({ pickupDate });

  const minutes = getMinutesUntilPickupRange(estimatedPickupTime);
  const { pickupMinutesLow, pickupMinutesHigh } = minutes;
  return service?.serviceShowPickupDropoffWindows && pickupMinutesLow !== pickupMinutesHigh
    ? texts.nextAvailableButtonSubtitleRange({ pickupDate, ...minutes })
    : texts.nextAvailableButtonSubtitleAround({ pickupDate, ...minutes });
}
