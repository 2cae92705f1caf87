import { UncertainOutcomeError } from '@/app/errors/UncertainOutcomeError';
import { buyTicket, listTickets } from '@/app/requests/tickets';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { asyncPool } from '@/domain/asyncPool';
import type { TicketConfig } from '@/domain/records/TicketConfig';
import { TicketStore } from '../TicketStore';
import { getOrderRows } from './getOrderRows';
import type { TicketFormFields } from './TicketFormFields';

/**
 * Buys the tickets of an order one after another, and no more after the first failure. Answers how
 * many were bought, and why it wasn't all of them. Fails when the platform holds none of them.
 */
export async function buyTickets(
  ticketConfiguration: TicketConfig,
  formFields: TicketFormFields,
  paymentMethodId: string,
): Promise<{ boughtCount: number; error?: unknown }> {
  const { ticketOptions, expiryOptions, riderOptions } = ticketConfiguration;
  const ticketOption = find(ticketOptions, formFields.ticketOptionName);
  const expiryOption = find(expiryOptions, formFields.expiryOptionName);
  const riders = getOrderRows(ticketConfiguration, formFields).flatMap(
    ({ riderOptionName, count }) => Array<string>(count).fill(riderOptionName),
  );

  const isCurrent = AuthenticatorHelper.beginSession();
  const held = [...(await listTickets())];
  let boughtCount = 0;
  const buy = async (riderOptionName: string) => {
    const riderOption = find(riderOptions, riderOptionName);
    const order = { ticketOption, expiryOption, riderOption, paymentMethodId };
    held.push(await buyTicket(order, held));
    // The rider may find no network when they come back to their list. One that an earlier try bought is held twice.
    if (isCurrent()) TicketStore.setTickets([...new Set(held)]);
    boughtCount += 1;
  };
  try {
    await asyncPool(riders, buy, 1);
    return { boughtCount };
  } catch (error) {
    if (boughtCount === 0 && !(error instanceof UncertainOutcomeError)) throw error;
    return { boughtCount, error };
  }
}

function find<Option extends { name: string }>(
  options: readonly Option[],
  wanted: string | undefined,
): Option {
  const option = options.find(({ name }) => name === wanted);
  if (!option) throw new Error(`There is no option "${wanted}"`);
  return option;
}
