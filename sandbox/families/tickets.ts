/*
 * Sells tickets and activates them. What is for sale comes from the config of the organisation's
 * ticket payment type: three named options make up a ticket, and a cost table gives the price of
 * the combination. A ticket is bought unused and without an expiry; activation sets both times in
 * one change, and the expiry runs from then, not from the purchase. Times are seconds of the
 * world's clock.
 */
import { TicketCalendarExpiryPeriod } from '@/domain/enumerations/TicketCalendarExpiryPeriod';
import { TicketExpiryType } from '@/domain/enumerations/TicketExpiryType';
import type { TicketConfig, TicketExpiryOption } from '@/domain/records/TicketConfig';
import type { TicketInstance } from '@/domain/records/TicketInstance';
import { cities } from '../cities';
import type { RiderCall } from '../frame/Call';
import { object, text } from '../frame/checks';
import { fail } from '../frame/Failure';
import { defineRecords } from '../frame/Records';
import { route, type Family } from '../frame/route';
import type { World } from '../frame/World';
import { localInstant, localTime } from '../localTime';
import { pay } from '../pay';
import { timezoneOf } from './organizations';
import { paymentMethodTypes, paymentTypeId } from './paymentTypes';
import { seededOwner } from './riders';

const ticketInstances = defineRecords<TicketInstance>({
  name: 'ticketInstances',
  word: 'ticket',
  belongsTo: 'rider',
});

const named = object({ name: text });

export const ticketsFamily: Family = {
  records: [ticketInstances],
  routes: [
    route('GET ticketInstances', (call) => call.page(call.records(ticketInstances).all())),
    route('GET ticketInstances/{id}', (call) => call.record(ticketInstances, call.params.id)),
    route('POST ticketInstances', (call) => {
      const { ticketOption, expiryOption, riderOption, paymentMethodId } = call.body(
        object({
          ticketOption: named,
          expiryOption: named,
          riderOption: named,
          paymentMethodId: text,
        }),
      );
      const config = configOf(call.world, call.organizationId);
      const find = <T extends { name: string }>(options: T[], { name }: { name: string }) =>
        options.find((option) => option.name === name) ??
        fail('ValidationError', `There is no ticket "${name}".`);
      const ticket = {
        ticketOption: find(config.ticketOptions, ticketOption),
        expiryOption: find(config.expiryOptions, expiryOption),
        riderOption: find(config.riderOptions, riderOption),
      };
      // Nested by the names of the ticket, expiry and rider options, in that order. A combination
      // missing at any level gives undefined; that or a cost of 0 means it is not for sale.
      const amount = config.cost[ticketOption.name]?.[expiryOption.name]?.[riderOption.name];
      if (!amount) return fail('ValidationError', 'This ticket is not for sale.');
      // Payment comes before the ticket, so a failed one leaves no ticket behind.
      pay(call.world, ownerOf(call), { paymentMethodId }, { amount });
      return call.records(ticketInstances).add({ ...ticket, ...unused });
    }),
    route('POST ticketInstances/{id}/activate', (call) => {
      const { id, activatedTs, cancelledTs, expiryOption } = call.record(
        ticketInstances,
        call.params.id,
      );
      // An expired ticket was activated once, so activatedTs rules it out as well.
      if (activatedTs !== null || cancelledTs !== null) {
        fail('ConflictError', 'This ticket can’t be activated any more.');
      }
      const { now } = call.world.clock;
      const expiryTs = expiryOf(expiryOption, now, timezoneOf(call.world, call.organizationId));
      call.records(ticketInstances).change(id, { activatedTs: now, expiryTs });
    }),
  ],
  seed(world, size) {
    if (size === 'empty') return;
    const { now } = world.clock;
    const hour = 3600;
    for (const city of cities) {
      // The ticket payment type of each city must be in place before this runs, as configOf fails
      // without it.
      const { ticketOptions, expiryOptions, riderOptions } = configOf(world, city.organizationId);
      const [ticketOption] = ticketOptions;
      const [expiryOption] = expiryOptions;
      const [riderOption] = riderOptions;
      if (!ticketOption || !expiryOption || !riderOption) continue;
      // One ticket for each state: unused, running for another hour, expired 28 hours ago, and
      // cancelled. Adding at makes each createdAt one second later than the last, which gives them
      // a definite order.
      [
        unused,
        { ...unused, activatedTs: now - 60, expiryTs: now + hour },
        { ...unused, activatedTs: now - 30 * hour, expiryTs: now - 28 * hour },
        { ...unused, cancelledTs: now - 50 * hour },
      ].forEach((times, at) =>
        ticketInstances(world)
          .of(seededOwner(city))
          .add({
            ticketOption,
            expiryOption,
            riderOption,
            ...times,
            createdAt: now - 60 * hour + at,
          }),
      );
    }
  },
};

const unused = { activatedTs: null, expiryTs: null, cancelledTs: null };

function configOf(world: World, organizationId: string): TicketConfig {
  const type = paymentMethodTypes(world).get(paymentTypeId({ organizationId }, 'ticket'));
  return type.configType === 'ticket'
    ? type.config
    : fail('NotFoundError', 'There are no tickets here.');
}

/** A calendar period lasts to its last second in the organisation's zone. */
function expiryOf(option: TicketExpiryOption, now: number, timezone: string): number {
  if (option.type === TicketExpiryType.Duration) return now + option.durationSeconds;
  const { weekday, date } = localTime(now, timezone);
  const [year = 0, month = 0, day = 0] = date.split('-').map(Number);
  // month counts from 1 but Date.UTC counts from 0, so it points at the following month, whose day
  // 0 is the last day of the wanted one: 2 gives the last day of February.
  const daysInMonth = new Date(Date.UTC(year, month, 0)).getUTCDate();
  // Days up to the first day after the period, today included. On weekday 3 the week has 8 - 3 = 5
  // left; on the 10th of a 30-day month, 30 - 10 + 1 = 21 are left.
  const days = {
    [TicketCalendarExpiryPeriod.Day]: 1,
    [TicketCalendarExpiryPeriod.Week]: 8 - weekday,
    [TicketCalendarExpiryPeriod.Month]: daysInMonth - day + 1,
  }[option.period];
  return localInstant(now, timezone, { days }) - 1;
}

const ownerOf = ({ organizationId, riderId }: RiderCall) => ({ organizationId, riderId });
