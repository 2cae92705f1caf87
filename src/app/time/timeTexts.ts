import { st } from '@/app/texts/st';
import { DateTime } from '@/domain/time/DateTime';
import { inZone } from '@/domain/time/inZone';
import { Time } from '@/domain/time/Time';
import { formatTimeAccordingToOrg, getTimezones } from './organizationTime';

// Moments are Unix seconds; without a zone their texts are in the device's own.

export const MINUTE_IN_MS = 60_000;

/** The day as seen from today: "today", "Last Thu", "Fri" (long: "Friday, March 13"), "03/18/2026". */
export const getDateFormatted = (ts: number, long = false, timezone?: string): string => {
  const date = inZone(ts, timezone);
  const days = countDay(date) - countDay(inZone(Time.getNowTs(), timezone));

  if (days < -6 || days > 6) return date.format('L');
  if (days < -1) return date.format(texts.lastWeek({ dayOfWeek: 'ddd' }));
  if (days === -1) return texts.yesterday();
  if (days === 0) return texts.today();
  if (days === 1) return texts.tomorrow();
  return date.format(long ? 'dddd, MMMM D' : 'ddd');
};

export const timeToString = (ts: number): string =>
  `${getDateFormatted(ts)} at ${formatTimeOfDay(ts)}`;

export const timeToStringWithFlexibility = (ts: number, flexibility: number): string =>
  `${getDateFormatted(ts)} ${formatTimeOfDay(ts)} - ${formatTimeOfDay(ts + flexibility)}`;

/** Day and time on the organisation's clock: "today 09:00 AM". */
export const dayAndTimeToString = (ts: number): string =>
  `${getDateFormatted(ts, false, getTimezones().orgTimezone)} ${formatTimeAccordingToOrg({ value: ts })}`;

/** Day and times on the organisation's clock: "today 09:00 AM - 05:00 PM". */
export const timeRangeToString = ([start, end]: [start: number, end: number]): string =>
  `${dayAndTimeToString(start)} - ${formatTimeAccordingToOrg({ value: end })}`;

export const getFullDateWithTime = (ts: number): string =>
  DateTime.unix(ts).format('ddd, MMM D, h:mm A');

/** The locale's short date, this year's without the year. */
export const getMonthDate = (ts: number): string =>
  getMonthDateFromString(DateTime.unix(ts).format('L'));

/** Cuts the current year out, with the separators around it; a full stop before it belongs to the month. */
export const getMonthDateFromString = (text: string): string =>
  text.replace(new RegExp(`[^.]?${DateTime().format('YYYY')}.?`), '');

/** Whole minutes, at least one. */
export const roundSecondsToMinutesMinOne = (seconds: number): number =>
  Math.max(1, Math.round(seconds / 60));

export const isNum = (value: unknown): value is number => Number.isFinite(value);

const texts = st.helpers.timeHelpers;

const formatTimeOfDay = (ts: number): string => DateTime.unix(ts).format('h:mm A');

/** Numbers the calendar days, whatever their length. */
const countDay = (date: DateTime): number =>
  Date.UTC(date.year(), date.month(), date.date()) / 86_400_000;
