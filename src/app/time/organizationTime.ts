import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { getDeviceCalendar } from '@/device/calendar';
import { DateTime } from '@/domain/time/DateTime';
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
  const suffix = showTime ? getTimezoneAbbreviation() : '';
  return suffix ? `${text} ${suffix}` : text;
};

/** "(CET)" when the device's clock goes by another zone now, else the empty text. */
export const getTimezoneAbbreviation = (): string => {
  const { orgTimezone, deviceTimezone } = getTimezones();
  const abbreviation = abbreviate(orgTimezone);
  return abbreviation && abbreviation !== abbreviate(deviceTimezone) ? `(${abbreviation})` : '';
};

export const getTimezones = (): { orgTimezone?: string; deviceTimezone?: string } => ({
  orgTimezone: AuthenticatorHelper.organization?.timezone || undefined,
  deviceTimezone: getDeviceCalendar()?.timezone || undefined,
});

const abbreviate = (timezone?: string): string | undefined =>
  timezone && DateTime.tz.zone(timezone)?.abbr(Date.now());
