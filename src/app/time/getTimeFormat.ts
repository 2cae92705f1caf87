import { getDeviceCalendar } from '@/device/calendar';

/** The pattern of a time of day on the device's 12- or 24-hour clock. */
export const getTimeFormat = (): string =>
  (getDeviceCalendar()?.uses24HourClock ?? true) ? 'HH:mm' : 'hh:mm A';
