import type { JourneyTypeMixpanel } from '@/app/analytics/JourneyTypeMixpanel';
import { EstimateScheduleOptions } from '@/app/booking/EstimateScheduleOptions';
import { DateTime } from '@/domain/time/DateTime';
import { dateFormat, timeFormat } from '@/domain/time/formats';
import { Time } from '@/domain/time/Time';

const { Now, Leave, Arrive } = EstimateScheduleOptions;

/** What the usage reports tell of a chosen ride option. */
export function getSelectEstimateMixpanelProperties(
  requestedPickupTs: number | null | undefined,
  requestedDropoffTs: number | null | undefined,
  serviceName: string | null,
  serviceId: string | null,
  journeyType: JourneyTypeMixpanel,
  estimateId: string | null,
  isDesiredWindow?: boolean,
) {
  const time = DateTime.unix(requestedPickupTs || requestedDropoffTs || Time.getNowTs());
  const arriveOrNow = requestedDropoffTs ? Arrive : Now;
  return {
    serviceName,
    serviceId,
    journeyType,
    estimateId,
    ...(isDesiredWindow !== undefined && { isDesiredWindow }),
    intentType: requestedPickupTs ? Leave : arriveOrNow,
    date: time.format(dateFormat),
    time: time.format(timeFormat),
  };
}
