import { type ServiceEntry, ServiceStore } from '@/app/services/ServiceStore';
import { st } from '@/app/texts/st';
import { getTimezones } from '@/app/time/organizationTime';
import { MinAdvanceBookingType } from '@/domain/enumerations/MinAdvanceBookingType';
import { DateTime } from '@/domain/time/DateTime';
import { Time } from '@/domain/time/Time';
import { TimestampUtils } from '@/domain/time/TimestampUtils';
import { TimezoneHelper } from '@/domain/time/TimezoneHelper';

export interface BookingBound {
  /** The earliest moment that can be booked. */
  ts: number;
  type: MinAdvanceBookingType;
  /** The setting behind it: seconds ahead, or seconds after midnight by which to book. */
  earliestTime?: number;
}

/** Null: the service takes no bookings. */
export function getMinimumBookingTime(
  service: ServiceEntry,
  nowTs: number,
  timezone: string,
): BookingBound | null {
  const { minAdvanceBookingType: type } = service;
  if (ServiceStore.isLeaveNowAllowed) return leaveNow(nowTs);

  if (type === MinAdvanceBookingType.FixedOffset) {
    const earliestTime = service.minAdvanceBookingSeconds;
    return { ts: nowTs + earliestTime, type, earliestTime };
  }
  if (type === MinAdvanceBookingType.TimeOfDay) {
    const earliestTime = service.minAdvanceBookingTimeOfDay;
    const today = TimezoneHelper.parseDate(nowTs, timezone);
    const cutOffTs = TimezoneHelper.buildTimestamp(today, earliestTime, timezone);
    const daysAhead = nowTs < cutOffTs ? 1 : 2;
    const day = DateTime.unix(nowTs).tz(timezone).add(daysAhead, 'days').startOf('day');
    return { ts: day.unix(), type, earliestTime };
  }
  return null;
}

/** The last second of the last day that can be booked. */
export const getMaximumBookingTime = (
  { maxAdvanceBookingDays }: Pick<ServiceEntry, 'maxAdvanceBookingDays'>,
  nowTs: number,
  timezone: string,
): number =>
  DateTime.unix(nowTs).tz(timezone).add(maxAdvanceBookingDays, 'days').endOf('day').unix();

/** The earliest bound of all services. */
export function getEarliestBookingTime(): BookingBound {
  const nowTs = getCurrentMinute();
  const bounds = [...ServiceStore.servicesMap.values()].flatMap(
    (service) => getMinimumBookingTime(service, nowTs, getTimezone(service)) ?? [],
  );
  const [first = leaveNow(nowTs)] = bounds.sort((one, other) => one.ts - other.ts);
  return first;
}

/** Tells when no service takes a booking for that time; the empty text when one does. */
export function getDateError(pickedTs: number): string {
  const nowTs = getCurrentMinute();
  const ts = TimestampUtils.roundToZerothSecond(pickedTs);
  const isTaken = [...ServiceStore.servicesMap.values()].some((service) => {
    const { maxAdvanceBookingDays } = service;
    const timezone = getTimezone(service);
    const minimum = getMinimumBookingTime(service, nowTs, timezone);
    return (
      minimum !== null &&
      minimum.ts <= ts &&
      (!maxAdvanceBookingDays || ts <= getMaximumBookingTime(service, nowTs, timezone))
    );
  });
  return isTaken ? '' : st.screens.selectTripTime.noServiceError();
}

/** Not every service names a time zone of its own. */
const getTimezone = ({ timezone }: ServiceEntry): string =>
  timezone || getTimezones().orgTimezone || 'UTC';

const leaveNow = (nowTs: number): BookingBound => ({
  ts: TimestampUtils.roundToZerothSecond(nowTs),
  type: MinAdvanceBookingType.None,
});

export const getCurrentMinute = () => TimestampUtils.roundToZerothSecond(Time.getNowTs());
