import { DateTime } from './DateTime';

/** A moment on the clocks of a time zone; without one on the device's own. */
export const inZone = (ts: number, timezone: string | undefined): DateTime =>
  timezone ? DateTime.unix(ts).tz(timezone) : DateTime.unix(ts);
