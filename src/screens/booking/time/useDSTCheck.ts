import { getTimezones } from '@/app/time/organizationTime';
import { getSpringForwardHint } from './daylightSaving';

/** What speaks against a time around which the organisation's clocks go forward, if anything does. */
export const useDSTCheck = () => {
  const { orgTimezone } = getTimezones();
  return (ts: number): string | undefined => getSpringForwardHint(ts, orgTimezone);
};
