export interface DeviceCalendar {
  /** A name of the time-zone database. */
  timezone: string | null;
  uses24HourClock: boolean;
}
