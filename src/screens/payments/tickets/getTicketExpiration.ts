import { toOrganizationTime } from '@/app/time/organizationTime';
import { getFullDateWithTime } from '@/app/time/timeTexts';
import { TicketCalendarExpiryPeriod } from '@/domain/enumerations/TicketCalendarExpiryPeriod';
import { TicketExpiryType } from '@/domain/enumerations/TicketExpiryType';
import type { TicketExpiryOption } from '@/domain/records/TicketConfig';
import type { TicketInstance } from '@/domain/records/TicketInstance';
import { Time } from '@/domain/time/Time';

/** When the ticket would expire if it were activated now, on the device's clock. */
export function getTicketExpiration(ticketInstance: TicketInstance): string {
  const { expiryTs } = startTicket(ticketInstance);
  return expiryTs === null ? '' : getFullDateWithTime(expiryTs);
}

/** The ticket as it will be if it is activated now. */
export function startTicket(ticketInstance: TicketInstance): TicketInstance {
  const { expiryOption } = ticketInstance;
  const nowTs = Time.getNowTs();
  const expiryTs =
    expiryOption.type === TicketExpiryType.Duration
      ? nowTs + expiryOption.durationSeconds
      : getTicketCalendarExpiration(expiryOption, nowTs);
  return { ...ticketInstance, activatedTs: nowTs, expiryTs: expiryTs ?? null };
}

/**
 * The last second of the day, week or month that runs now in the organisation's zone. Nothing for a
 * period that this app doesn't know.
 */
export function getTicketCalendarExpiration(
  expiryOption: Extract<TicketExpiryOption, { period: unknown }>,
  nowTs: number,
): number | undefined {
  const unit = units[expiryOption.period] as (typeof units)[TicketCalendarExpiryPeriod] | undefined;
  return unit && toOrganizationTime(nowTs).endOf(unit).unix();
}

const units = {
  [TicketCalendarExpiryPeriod.Day]: 'day',
  [TicketCalendarExpiryPeriod.Week]: 'isoWeek',
  [TicketCalendarExpiryPeriod.Month]: 'month',
} as const satisfies Record<TicketCalendarExpiryPeriod, string>;
