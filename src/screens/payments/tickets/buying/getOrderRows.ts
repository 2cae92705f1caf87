import type { TicketConfig } from '@/domain/records/TicketConfig';
import { TicketPurchaseOptionsHelper } from '../TicketPurchaseOptionsHelper';
import { cleanRiderOptions } from './cleanRiderOptions';
import type { TicketFormFields } from './TicketFormFields';

export interface OrderRow {
  riderOptionName: string;
  count: number;
  /** Of all tickets of the row. */
  cost: number;
}

/**
 * What the rider orders: a row for each rider option of which they want tickets. What has left the
 * sale since they chose it drops out, instead of costing nothing.
 */
export function getOrderRows(
  ticketConfiguration: TicketConfig,
  formFields: TicketFormFields,
): OrderRow[] {
  const { ticketOptionName = '', expiryOptionName = '' } = formFields;
  return [...cleanRiderOptions(ticketConfiguration, formFields)]
    .filter(([, count]) => count > 0)
    .map(([riderOptionName, count]) => {
      const price = TicketPurchaseOptionsHelper.getTicketPrice(ticketConfiguration, {
        ticketOptionName,
        expiryOptionName,
        riderOptionName,
      });
      return { riderOptionName, count, cost: (price ?? 0) * count };
    });
}

export const countTickets = (rows: readonly OrderRow[]): number =>
  rows.reduce((sum, { count }) => sum + count, 0);

export const getOrderTotal = (rows: readonly OrderRow[]): number =>
  rows.reduce((sum, { cost }) => sum + cost, 0);
