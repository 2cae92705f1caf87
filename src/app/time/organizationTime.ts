import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { getDeviceCalendar } from '@/device/calendar';
import { DateTime } from '@/domain/time/DateTime';
import { inZone } from '@/domain/time/inZone';
import { getTimeFormat } from './getTimeFormat';

interface TimeDisplay {
  /** Unix seconds, or a date-time. */
  value: number | DateTime;
  showDate?: boolean;
  dateFormat?: string;
  showTime?: boolean;
  timeFormat?: string;
}

/** The standard display of a time: on the organisation's clock, wherever the rider is. */
export const formatTimeAccordingToOrg = ({
  value,
  showDate = false,
  dateFormat = 'LL',
  showTime = true,
  timeFormat,
}: TimeDisplay): string => {
  const date = showDate ? dateFormat : '';
  const time = showTime ? (timeFormat ?? getTimeFormat()) : '';
  const pattern = `${date} ${time}`.trim();

  const dateTime = typeof value === 'number' ? DateTime.unix(value) : value.clone();
  const { orgTimezone } = getTimezones();
  if (!orgTimezone) return dateTime.format(pattern);

  const text = dateTime.tz(orgTimezone).format(pattern);
  const suffix = showTime ? getTimezoneAbbreviation(dateTime.valueOf()) : '';
  return suffix ? `${text} ${suffix}` : text;
};

/** A day on the organisation's clock: "March 13, 2026", or as the format says. */
export const formatDayAccordingToOrg = (ts: number, dateFormat?: string): string =>
  formatTimeAccordingToOrg({ value: ts, showDate: true, showTime: false, dateFormat });

/** A moment to reckon with on the organisation's clock; on the device's where it isn't known. */
export const toOrganizationTime = (ts: number): DateTime => inZone(ts, getTimezones().orgTimezone);

/**
 * "(CET)" when the device's clock goes by another zone at that moment, else the empty text. Not as of
 * now: a ride after the clocks change would be told in the wrong zone.
 */
export const getTimezoneAbbreviation = (atMs = DateTime().valueOf()): string => {
  const { orgTimezone, deviceTimezone } = getTimezones();
  const abbreviation = abbreviate(orgTimezone, atMs);
  const isShared = abbreviation === abbreviate(deviceTimezone, atMs);
  return abbreviation && !isShared ? `(${abbreviation})` : '';
};

export const getTimezones = (): { orgTimezone?: string; deviceTimezone?: string } => ({
  orgTimezone: AuthenticatorHelper.organization?.timezone || undefined,
  deviceTimezone: getDeviceCalendar()?.timezone || undefined,
});

const abbreviate = (timezone: string | undefined, atMs: number): string | undefined =>
  timezone && DateTime.tz.zone(timezone)?.abbr(atMs);
