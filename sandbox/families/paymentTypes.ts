/*
 * Gives each city's organization its ways to pay and serves them through one filtered list route.
 * Seeding walks the cities, takes the keys that paymentTypesOf grants to a city's currency and
 * lets typeOf build a record from the wording, the provider and, for tickets, a price table. Ids
 * are computed from organization and key, so other code can point at a way to pay without looking
 * it up. Ticket prices are stored as base amounts and go through priceIn each time a record is
 * read.
 */
import { CreatedInterface } from '@/domain/enumerations/CreatedInterface';
import { PaymentMethodTypeConfigType } from '@/domain/enumerations/PaymentMethodTypeConfigType';
import { PaymentMethodTypeStatus } from '@/domain/enumerations/PaymentMethodTypeStatus';
import { PaymentProviderType } from '@/domain/enumerations/PaymentProviderType';
import { StripeConnectionType } from '@/domain/enumerations/StripeConnectionType';
import { StripeMode } from '@/domain/enumerations/StripeMode';
import { StripePaymentMethodType } from '@/domain/enumerations/StripePaymentMethodType';
import { TicketCalendarExpiryPeriod } from '@/domain/enumerations/TicketCalendarExpiryPeriod';
import { TicketExpiryType } from '@/domain/enumerations/TicketExpiryType';
import type { PaymentMethodType, PaymentProvider } from '@/domain/records/PaymentMethodType';
import type { TicketConfig } from '@/domain/records/TicketConfig';
import { cities, type City } from '../cities';
import { fixedId } from '../frame/ids';
import { defineRecords, type Fresh } from '../frame/Records';
import { route, type Family } from '../frame/route';
import type { World } from '../frame/World';
import { amountIn, priceIn } from '../money';

export const paymentMethodTypes = defineRecords<PaymentMethodType>({
  name: 'paymentMethodTypes',
  word: 'way to pay',
  belongsTo: 'organization',
  // Puts current prices over the stored config at reading time. Other types return an empty
  // object, which leaves their record as it was stored.
  present: (type, world) =>
    type.configType === 'ticket' ? { config: pricedNow(world, type.config) } : {},
});

/** The ticket prices, as they are now. */
function pricedNow(world: World, config: TicketConfig): TicketConfig {
  // The table is three levels deep: ticket option, then expiry, then rider, as in
  // cost.City.Day.Adult. The keys stay and just the innermost numbers change.
  const cost = eachValue(config.cost, (expiries) =>
    eachValue(expiries, (riders) => eachValue(riders, (price) => priceIn(world, price))),
  );
  // A new object, so the stored base prices stay untouched and a price change is not applied on
  // top of an earlier one.
  return { ...config, cost };
}

/**
 * Keeps the keys and their order, and an empty table gives an empty table.
 */
const eachValue = <T, R>(table: Record<string, T>, change: (value: T) => R): Record<string, R> =>
  Object.fromEntries(Object.entries(table).map(([key, value]) => [key, change(value)]));

type TypeKey = 'cash' | 'card' | 'wallet' | 'ticket' | 'pass' | 'kavelo' | 'vemmo';

/**
 * Depends on nothing but the organization and the key, which lets payments.ts link a card to its
 * type by calling this again. Changing a key's spelling changes the id too.
 */
export const paymentTypeId = ({ organizationId }: Pick<City, 'organizationId'>, key: TypeKey) =>
  fixedId(`payment type ${key} of ${organizationId}`);

/** The ways to pay that a city's riders know, oldest first. */
export const paymentTypesOf = ({ currency }: City): TypeKey[] => {
  // The order counts: seed adds the position in this list to createdAt, so moving a key changes
  // which type is older.
  const common: TypeKey[] = ['cash', 'card', 'wallet', 'ticket', 'pass'];
  if (currency === 'jpy') return [...common, 'kavelo'];
  return currency === 'nok' ? [...common, 'vemmo'] : common;
};

export const paymentTypesFamily: Family = {
  records: [paymentMethodTypes],
  routes: [
    route('GET paymentMethodTypes', (call) => {
      // Both filters are optional and add up. Without a status, types of every status are listed.
      // An interface matches when it is one of those the type is available to.
      const status = call.query.text('status');
      const forInterface = call.query.text('availableToInterface');
      const all = call.records(paymentMethodTypes).all();
      return call.page(
        all
          .filter((type) => !status || type.status === status)
          .filter(
            ({ availableToInterfaces }) =>
              !forInterface || availableToInterfaces.some((each) => each === forInterface),
          ),
      );
    }),
  ],
  // Takes no size, unlike the seed of the payment methods, so the ways to pay are there in an
  // empty world as well.
  seed(world) {
    // The clock counts in seconds. Cash gets exactly this time, card one second more, and a sixth
    // type five seconds more, so no two types of a city are equally old.
    const yearAgo = world.clock.now - 365 * 86_400;
    for (const city of cities) {
      paymentTypesOf(city).forEach((key, at) =>
        paymentMethodTypes(world)
          .of(city)
          .add({ ...typeOf(city, key), createdAt: yearAgo + at }),
      );
    }
  },
};

function typeOf(city: City, key: TypeKey): Fresh<PaymentMethodType> {
  const [name, description] = words[key];
  // Null for cash, ticket and pass. The provider id below is then null as well, so id and provider
  // are either both set or both null.
  const provider = providerOf(city, key);
  const common = {
    id: paymentTypeId(city, key),
    name,
    description,
    status: PaymentMethodTypeStatus.Active,
    availableToInterfaces: [CreatedInterface.Rider, CreatedInterface.Admin],
    isDefault: key === 'cash',
    purchaseButtonEnabled: key === 'pass',
    purchaseButtonText: key === 'pass' ? 'Buy a pass' : '',
    purchaseButtonLink: key === 'pass' ? 'https://passes.example/buy' : '',
    paymentProviderId: provider && fixedId(`provider ${key} of ${city.organizationId}`),
    paymentProvider: provider,
  };
  // The config type and the config must be chosen together, because the presenter reads config as
  // a ticket price table as soon as the type says ticket.
  return key === 'ticket'
    ? { ...common, configType: PaymentMethodTypeConfigType.Ticket, config: ticketConfig(city) }
    : { ...common, configType: PaymentMethodTypeConfigType.None, config: {} };
}

const words: Record<TypeKey, [name: string, description: string]> = {
  cash: ['Cash', 'Pay the driver'],
  card: ['Card', ''],
  wallet: ['Travel wallet', 'Top up once, ride often'],
  ticket: ['Ticket', 'Show it to the driver'],
  pass: ['Regional pass', 'Bought at the station'],
  kavelo: ['kavelo', 'Your transit card'],
  vemmo: ['Vemmo', ''],
};

function providerOf(city: City, key: TypeKey): PaymentProvider | null {
  const { Stripe, Wallet, Kavelo, Vemmo } = PaymentProviderType;
  if (key === 'kavelo') return { type: Kavelo, config: { clientSafe: {} } };
  if (key === 'vemmo') return { type: Vemmo, config: { clientSafe: {} } };
  if (key === 'wallet') {
    // Riders can read these limits. Each sum passes through amountIn with the city, so the figures
    // here are not yet the city's own amounts.
    const clientSafe = {
      canTopUpFromRider: true,
      minTopUp: amountIn(city, 500),
      maxBalance: amountIn(city, 20_000),
      defaultAutoTopUpTriggerAmount: amountIn(city, 1000),
    };
    return { type: Wallet, config: { clientSafe } };
  }
  // Just card goes on from here. Cash, ticket and pass have no provider.
  if (key !== 'card') return null;

  // One organisation has an account of its own, the others are connected to the platform's.
  const clientSafe =
    city.currency === 'nok'
      ? { connectionType: StripeConnectionType.Manual, publishableApiKey: 'pk_sandbox_own' }
      : {
          connectionType: StripeConnectionType.Connect,
          yarvoPublishableApiKey: 'pk_sandbox',
          yarvoClientId: 'ca_sandbox',
          customerAccountId: `acct_${city.currency}`,
          mode: StripeMode.Test,
          enabledMethods: [StripePaymentMethodType.Card, StripePaymentMethodType.SepaDebit],
        };
  // Both shapes carry the same provider type. The connectionType inside tells a reader whether to
  // look for one publishable key or for the platform's keys with a connected account.
  return { type: Stripe, config: { clientSafe } };
}

function ticketConfig(city: City): TicketConfig {
  // Each parameter is the adult price for one expiry, and Reduced is half of it, halved before
  // amountIn. For City, 90 minutes cost 320 or 160 and a day 1100 or 550. Month has an Adult price
  // alone.
  const prices = (hours: number, day: number, month: number) => ({
    '90 minutes': { Adult: amountIn(city, hours), Reduced: amountIn(city, hours / 2) },
    Day: { Adult: amountIn(city, day), Reduced: amountIn(city, day / 2) },
    Month: { Adult: amountIn(city, month) },
  });
  // The names of the three option lists are the keys of cost, so a renamed option must be renamed
  // in the price table too. 5400 seconds are the 90 minutes of the first expiry.
  return {
    ticketOptions: [
      { name: 'City', description: 'All zones of the city' },
      { name: 'Region', description: 'The city and all around it' },
    ],
    expiryOptions: [
      { name: '90 minutes', type: TicketExpiryType.Duration, durationSeconds: 5400 },
      {
        name: 'Day',
        description: 'Until midnight',
        type: TicketExpiryType.Calendar,
        period: TicketCalendarExpiryPeriod.Day,
      },
      { name: 'Month', type: TicketExpiryType.Calendar, period: TicketCalendarExpiryPeriod.Month },
    ],
    riderOptions: [{ name: 'Adult' }, { name: 'Reduced', description: 'Up to 18, from 65' }],
    cost: { City: prices(320, 1100, 10_600), Region: prices(630, 2000, 19_000) },
  };
}
