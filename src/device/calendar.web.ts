import type { DeviceCalendar } from './calendar.types';

export const getDeviceCalendar = (): DeviceCalendar | null => {
  const options = new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions();
  return { timezone: options.timeZone, uses24HourClock: !options.hour12 };
};
