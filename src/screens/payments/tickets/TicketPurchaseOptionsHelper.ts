import type { TicketConfig, TicketExpiryOption, TicketOption } from '@/domain/records/TicketConfig';

interface OptionNames {
  ticketOptionName: string;
  expiryOptionName: string;
  riderOptionName: string;
}
/** An option that isn't chosen yet allows all of its kind. */
type Chosen<Name extends keyof OptionNames> = { [Key in Name]?: string };

/** What is on sale, and for how much. A price of 0, or one that isn't a whole number, is none. */
export class TicketPurchaseOptionsHelper {
  static getTicketPrice(
    { cost }: Pick<TicketConfig, 'cost'>,
    { ticketOptionName, expiryOptionName, riderOptionName }: OptionNames,
  ): number | null {
    const price = cost[ticketOptionName]?.[expiryOptionName]?.[riderOptionName];
    return Number.isInteger(price) ? (price as number) : null;
  }

  static getTicketOptions(
    configuration: TicketConfig,
    chosen: Chosen<'expiryOptionName' | 'riderOptionName'> = {},
  ): TicketOption[] {
    return getOffered(configuration, configuration.ticketOptions, 'ticketOptionName', chosen);
  }

  static getExpiryOptions(
    configuration: TicketConfig,
    chosen: Chosen<'ticketOptionName' | 'riderOptionName'> = {},
  ): TicketExpiryOption[] {
    return getOffered(configuration, configuration.expiryOptions, 'expiryOptionName', chosen);
  }

  static getRiderOptions(
    configuration: TicketConfig,
    chosen: Chosen<'ticketOptionName' | 'expiryOptionName'> = {},
  ): TicketOption[] {
    return getOffered(configuration, configuration.riderOptions, 'riderOptionName', chosen);
  }

  static convertCostTableToList(cost: TicketConfig['cost']): (OptionNames & { cost: number })[] {
    return Object.entries(cost).flatMap(([ticketOptionName, byExpiry]) =>
      Object.entries(byExpiry).flatMap(([expiryOptionName, byRider]) =>
        Object.entries(byRider).map(([riderOptionName, price]) => ({
          ticketOptionName,
          expiryOptionName,
          riderOptionName,
          cost: price,
        })),
      ),
    );
  }
}

function getOffered<Option extends TicketOption>(
  { cost }: TicketConfig,
  options: readonly Option[],
  key: keyof OptionNames,
  chosen: Chosen<keyof OptionNames>,
): Option[] {
  const wanted = Object.entries(chosen) as [keyof OptionNames, string | undefined][];
  const offered = new Set(
    TicketPurchaseOptionsHelper.convertCostTableToList(cost)
      .filter((entry) => Number.isInteger(entry.cost) && entry.cost !== 0)
      .filter((entry) => wanted.every(([filter, name]) => !name || entry[filter] === name))
      .map((entry) => entry[key]),
  );
  return options.filter(({ name }) => offered.has(name));
}
