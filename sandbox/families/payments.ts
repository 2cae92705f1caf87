/*
 * Keeps the riders' payment methods and charges, and plays the bank and the card provider for
 * them. A new charge first passes refuseBadCard, then either waits for the rider's confirmation or
 * gets its answer from askBank. What a card page was opened for is remembered per world in
 * cardSetups, under the session id or client secret handed to the app. The default method is noted
 * on the rider and not on the method, so reading, seeding and archiving methods all involve the
 * rider records.
 */
import { ChargeStatus } from '@/domain/enumerations/ChargeStatus';
import { ConnectedAccountType } from '@/domain/enumerations/ConnectedAccountType';
import { PaymentFlow } from '@/domain/enumerations/PaymentFlow';
import { PaymentMethodBrand } from '@/domain/enumerations/PaymentMethodBrand';
import { PaymentMethodStatus } from '@/domain/enumerations/PaymentMethodStatus';
import { StripePaymentMethodType } from '@/domain/enumerations/StripePaymentMethodType';
import type { Charge } from '@/domain/records/Charge';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import { cities, type City } from '../cities';
import type { RiderCall } from '../frame/Call';
import { list, object, oneOf, text, whole, withDefault } from '../frame/checks';
import { fail, Failure } from '../frame/Failure';
import { newId } from '../frame/ids';
import { perWorld } from '../frame/perWorld';
import { defineRecords, type Fresh, type Owner, type Records } from '../frame/Records';
import { route, type Family } from '../frame/route';
import { defineScenario } from '../frame/scenario';
import type { World } from '../frame/World';
import { priceChange } from '../money';
import { cityOf } from './organizations';
import { paymentTypeId } from './paymentTypes';
import { riders, seededOwner } from './riders';

/**
 * While this scenario is on, refuseBadCard turns down every method with this message, whatever its
 * digits.
 */
const declinedCard = defineScenario('declinedCard', {
  message: withDefault(text, 'Your card was declined.'),
});

/** The bank answers so many seconds after it was asked. */
const slowBank = defineScenario('slowBank', {
  seconds: withDefault(whole, 30),
  status: withDefault(oneOf(ChargeStatus), ChargeStatus.Succeeded),
});

export const paymentMethods = defineRecords<PaymentMethod>({
  name: 'paymentMethods',
  word: 'payment method',
  belongsTo: 'rider',
  // Worked out from the rider at each reading, so the stored value of default has no effect, and a
  // new default needs a change to the rider alone.
  present: ({ id }, world, { riderId = '' }) => ({
    default: riders(world).find(riderId)?.defaultPaymentMethodId === id,
  }),
});

/** A charge pays for one thing only. */
type KeptCharge = Charge & {
  isUsed: boolean;
  /** Pending until then. */
  answeredTs?: number;
};

export const charges = defineRecords<KeptCharge>({
  name: 'charges',
  word: 'payment',
  belongsTo: 'rider',
  // The final status is stored from the start and merely hidden until its time, so no timer is
  // needed. Asked at 1000 with 30 seconds to wait, a charge reads as pending up to 1029 and shows
  // its stored status from 1030. A charge without answeredTs shows its status at once.
  present: ({ answeredTs = 0 }, world) =>
    world.clock.now < answeredTs ? { status: ChargeStatus.Pending } : {},
});

/** What the bank says to a charge that nobody has to confirm any more. */
export function askBank(world: World): Pick<KeptCharge, 'status' | 'answeredTs'> {
  const slow = slowBank(world);
  if (!slow) return { status: ChargeStatus.Succeeded };
  // This status is already the final one, and answeredTs keeps it hidden from readers until then.
  return { status: slow.status, answeredTs: world.clock.now + slow.seconds };
}

/** What the pages of the card provider were opened for, by session id or client secret. */
export const cardSetups = perWorld(
  () =>
    new Map<
      string,
      { owner: Required<Owner>; kind: string; successUrl: string; cancelUrl: string }
    >(),
);

/** The cards that behave in a way of their own. */
const declinedDigits = '0002';
/**
 * A charge on a method with these digits stops at RequiresAction and gets a client secret, and the
 * bank is not asked yet.
 */
export const confirmedDigits = '3155';

export const paymentsFamily: Family = {
  records: [paymentMethods, charges],
  scenarios: [declinedCard, slowBank, priceChange],
  routes: [
    route('GET paymentMethods', (call) => {
      // Without a status the archived methods are listed too.
      const status = call.query.text('status');
      const all = call.records(paymentMethods).all();
      return call.page(all.filter((method) => !status || method.status === status));
    }),
    route('DELETE paymentMethods/{id}', (call) => archive(call, call.params.id)),
    route('POST charges', (call) => {
      const wish = call.body(object({ amount: whole, currency: text, paymentMethodId: text }));
      const method = call.records(paymentMethods).get(wish.paymentMethodId);
      // Comes before the charge is added, so a declined card leaves no charge behind.
      refuseBadCard(call.world, method);
      const needsRider = method.last4Digits === confirmedDigits;
      return call.records(charges).add({
        ...wish,
        ...(needsRider
          ? {
              status: ChargeStatus.RequiresAction,
              actionRequired: { clientSecret: `confirm_${newId()}` },
            }
          : askBank(call.world)),
        isUsed: false,
      });
    }),
    route('GET charges/{id}', (call) => call.record(charges, call.params.id)),
    route('POST connectedAccounts/stripe/session', (call) => {
      const { paymentMethodTypes, successUrl, cancelUrl } = call.body(
        object({
          paymentMethodTypes: list(oneOf(StripePaymentMethodType)),
          successUrl: text,
          cancelUrl: text,
        }),
      );
      const sessionId = `session_${newId()}`;
      // The first type asked for decides, and an empty list means a card.
      const kind = paymentMethodTypes[0] ?? StripePaymentMethodType.Card;
      // The owner is stored along with the return addresses, so whoever holds the session id can
      // later add the card for the right rider.
      cardSetups(call.world).set(sessionId, { owner: ownerOf(call), kind, successUrl, cancelUrl });
      return { sessionId };
    }),
    route('POST connectedAccounts/stripe/setupIntent', (call) => {
      const clientSecret = `setup_${newId()}`;
      // This way in receives no return addresses, so both stay empty. The entry lands in the same
      // map as the sessions, with the client secret as its key.
      const setup = { owner: ownerOf(call), kind: 'card', successUrl: '', cancelUrl: '' };
      cardSetups(call.world).set(clientSecret, setup);
      return { clientSecret };
    }),
    route('POST connectedAccounts/kavelo', (call) => {
      const { kaveloId } = call.body(object({ kaveloId: text }));
      // The whole text must match: capital NR and 15 more characters, 17 in all.
      if (!/^NR[0-9A-Za-z]{15}$/.test(kaveloId)) {
        fail('ValidationError', 'A kavelo ID is NR and 15 letters or digits.');
      }
      // Connecting again replaces the former card. This has to run before the new one is added, or
      // the new card would be archived along with the old. If the old one was the default, archive
      // clears that as well.
      for (const method of call.records(paymentMethods).all()) {
        if (method.connectedAccountType === 'kavelo') archive(call, method.id);
      }
      const city = cityOf(call.organizationId);
      return { id: addMethod(call.records(paymentMethods), kaveloCard(city, kaveloId)).id };
    }),
  ],
  seed(world, size) {
    if (size === 'empty') return;
    for (const city of cities) {
      const owner = seededOwner(city);
      const own = paymentMethods(world).of(owner);
      // 90 days back, in seconds.
      const createdAt = world.clock.now - 90 * 86_400;
      const first = own.add({ ...card(city, '4242', PaymentMethodBrand.Visa), createdAt });
      // The first card becomes the default through the rider's own record, which therefore has to
      // exist by now.
      riders(world).of(owner).change(owner.riderId, { defaultPaymentMethodId: first.id });

      // Next to the plain card, each rider gets one that is declined and one that asks for
      // confirmation. Some currencies add one more method.
      const others = [
        card(city, declinedDigits, PaymentMethodBrand.MasterCard),
        card(city, confirmedDigits, PaymentMethodBrand.Visa),
        ...(city.currency === 'cad' ? [sepaAccount(city)] : []),
        ...(city.currency === 'nok' ? [vemmoAccount(city)] : []),
        ...(city.currency === 'jpy' ? [kaveloCard(city, 'NR123456789012345')] : []),
      ];
      // The added position plus one gives each method its own second: the first card has
      // createdAt, the next ones 1, 2 and possibly 3 seconds more.
      others.forEach((method, at) => own.add({ ...method, createdAt: createdAt + at + 1 }));
    }
  },
};

/** Also for the pages of the card provider. */
export function addCard(world: World, owner: Required<Owner>, kind: string) {
  const city = cityOf(owner.organizationId);
  // Made from the number of methods so far: with 12 of them the digits are 1012. The remainder
  // keeps the result between 1000 and 9999, so it has four digits and can't be those of the
  // declined card.
  const digits = String(1000 + (paymentMethods(world).all().length % 9000));
  const method =
    kind === StripePaymentMethodType.SepaDebit
      ? sepaAccount(city)
      : card(city, digits, PaymentMethodBrand.Visa);
  return addMethod(paymentMethods(world).of(owner), method);
}

/** The app takes the newest for the one that it has just added, so no two are equally new. */
export function addMethod(own: Records<PaymentMethod>, method: Fresh<PaymentMethod>) {
  // The 0 covers a rider without methods, for whom Math.max would otherwise give minus infinity.
  const newest = Math.max(0, ...own.all().map(({ createdAt }) => createdAt));
  const added = own.add(method);
  // If the newest method dates from 500 and this one also gets 500, it is put in again with the
  // same id and 501.
  return added.createdAt > newest ? added : own.add({ ...added, createdAt: newest + 1 });
}

/**
 * Returns quietly when the method is fine and throws otherwise, so callers must run it before they
 * write anything. The scenario is asked first, and its message wins over the one for the declined
 * digits.
 */
export function refuseBadCard(world: World, { last4Digits }: PaymentMethod): void {
  const declined = declinedCard(world);
  if (declined) throw new Failure('PaymentMethodError', declined.message);
  if (last4Digits === declinedDigits) fail('PaymentMethodError', 'Your card was declined.');
}

/**
 * The method stays on record with a new status, so older rides and charges can still refer to it.
 * The rider's default is cleared when it was this method, and no other method takes its place.
 */
function archive(call: RiderCall, id: string): void {
  call.records(paymentMethods).change(id, { status: PaymentMethodStatus.Archived });
  const { defaultPaymentMethodId } = call.record(riders, call.riderId);
  if (defaultPaymentMethodId === id) {
    call.records(riders).change(call.riderId, { defaultPaymentMethodId: null });
  }
}

/**
 * Picks the two ids out of the call, so that the map keeps a small owner object and not the whole
 * call.
 */
const ownerOf = ({ organizationId, riderId }: RiderCall) => ({ organizationId, riderId });

/**
 * The false is just a start value, since the presenter of paymentMethods works out default from
 * the rider.
 */
const common = { default: false, status: PaymentMethodStatus.Valid };

const card = (
  city: City,
  last4Digits: string,
  brand: PaymentMethodBrand,
): Fresh<PaymentMethod> => ({
  ...common,
  connectedAccountType: ConnectedAccountType.Stripe,
  brand,
  paymentMethodTypeId: paymentTypeId(city, 'card'),
  last4Digits,
  expiryMonth: 8,
  expiryYear: 2031,
  supportedPaymentFlows: [PaymentFlow.ClientHandled, PaymentFlow.ServerHandled],
});

/**
 * Belongs to the card type, as there is no payment type of its own for it, and has no expiry date.
 */
const sepaAccount = (city: City): Fresh<PaymentMethod> => ({
  ...common,
  connectedAccountType: ConnectedAccountType.Stripe,
  brand: PaymentMethodBrand.Sepa,
  paymentMethodTypeId: paymentTypeId(city, 'card'),
  last4Digits: '3000',
  supportedPaymentFlows: [PaymentFlow.ServerHandled],
});

/**
 * The vemmo type is seeded for cities with the currency nok alone, so this method fits no other
 * city.
 */
const vemmoAccount = (city: City): Fresh<PaymentMethod> => ({
  ...common,
  connectedAccountType: ConnectedAccountType.Vemmo,
  brand: PaymentMethodBrand.Vemmo,
  paymentMethodTypeId: paymentTypeId(city, 'vemmo'),
  last4Digits: '7788',
  supportedPaymentFlows: [PaymentFlow.ServerHandled],
});

/**
 * The visible digits are the end of the ID: NR123456789012345 shows 2345. The full ID is kept as
 * externalId.
 */
const kaveloCard = (city: City, externalId: string): Fresh<PaymentMethod> => ({
  ...common,
  connectedAccountType: ConnectedAccountType.Kavelo,
  brand: PaymentMethodBrand.Kavelo,
  paymentMethodTypeId: paymentTypeId(city, 'kavelo'),
  last4Digits: externalId.slice(-4),
  supportedPaymentFlows: [PaymentFlow.ServerHandled],
  externalId,
});
