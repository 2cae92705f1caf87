import { getCalendars } from 'expo-localization';
import type { DeviceCalendar } from './calendar.types';

/** The first calendar that the device reports. Riders travel and change settings: ask each time. */
export const getDeviceCalendar = (): DeviceCalendar | null => {
  const calendar = getCalendars()[0];
  return calendar
    ? { timezone: calendar.timeZone, uses24HourClock: calendar.uses24hourClock ?? false }
    : null;
};
