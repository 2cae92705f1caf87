import type { TicketConfig } from '@/domain/records/TicketConfig';
import { TicketPurchaseOptionsHelper } from '../TicketPurchaseOptionsHelper';
import type { TicketFormFields } from './TicketFormFields';

/** The counts of the rider options that are sold with the chosen ticket and fare. */
export const cleanRiderOptions = (
  ticketConfiguration: TicketConfig,
  { ticketOptionName, expiryOptionName, riderOptionMap }: TicketFormFields,
): ReadonlyMap<string, number> =>
  new Map(
    TicketPurchaseOptionsHelper.getRiderOptions(ticketConfiguration, {
      ticketOptionName,
      expiryOptionName,
    }).map(({ name }) => [name, riderOptionMap?.get(name) ?? 0]),
  );
