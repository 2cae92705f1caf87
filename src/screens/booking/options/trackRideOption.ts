import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import type { EventName } from '@/app/analytics/EventName';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import { getSelectEstimateMixpanelProperties } from './getSelectEstimateMixpanelProperties';

type Choice =
  Parameters<typeof getSelectEstimateMixpanelProperties> extends [
    pickupTs: unknown,
    dropoffTs: unknown,
    ...choice: infer Rest,
  ]
    ? Rest
    : never;

/** Tells the usage reports which way to travel a rider has marked or taken. */
export const trackRideOption = (
  event: EventName,
  { requestedPickupTs, requestedDropoffTs }: EstimateInput,
  ...choice: Choice
): void =>
  AnalyticsHelper.track(
    event,
    getSelectEstimateMixpanelProperties(requestedPickupTs, requestedDropoffTs, ...choice),
  );
