/*
 * Buys fare passes from a test platform through the payment flow, and compares the purchase's
 * answer with the passes and charges that the platform has on record. Both ways to pay are
 * covered, then answers that get lost or broken, and last the cards whose bank wants a
 * confirmation. Each test starts from a reset platform and a new sign-in.
 */
import axios from 'axios';
import { handleActionError } from '@/app/errors/handleActionError';
import { UncertainOutcomeError } from '@/app/errors/UncertainOutcomeError';
import { RootNavigation } from '@/app/navigation/RootNavigation';
import { getWritingApi } from '@/app/requests/getApi';
import { LegacyApiClient } from '@/app/requests/LegacyApiClient';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { showAlert } from '@/device/alerts';
import type { Charge } from '@/domain/records/Charge';
import type { FarePass } from '@/domain/records/FarePass';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import { delay } from '@/domain/time/delay';
import { shareStandIn } from '../../../test/standIn';
import { PaymentFlowHelper, type PurchaseAction } from './PaymentFlowHelper';
import { PaymentMethodStore } from './PaymentMethodStore';
import { PaymentMethodTypeStore } from './PaymentMethodTypeStore';
import { purchaseOnce } from './purchaseOnce';

jest.mock('@/device/alerts');
jest.mock('@/device/appState', () => ({ isInForeground: () => false }));
jest.mock('@/domain/time/delay');

const platform = shareStandIn();
let pass: FarePass;

beforeEach(async () => {
  jest.clearAllMocks();
  jest.mocked(delay).mockImplementation((ms) => platform.wait(ms));
  await platform.control('POST', 'reset');
  await platform.signIn();
  // Later steps read these stores: the tests look up their card in the first, and the bank step
  // takes the provider's settings from the second.
  await PaymentMethodStore.fetchPaymentMethods();
  await PaymentMethodTypeStore.fetchPaymentMethodTypes();
  pass = (await getWritingApi().farePasses.list({})).data[0] as FarePass;
});

const findCard = (digits: string) =>
  PaymentMethodStore.paymentMethods.find(({ last4Digits }) => last4Digits === digits);
const getCharges = () => platform.control<Charge[]>('GET', 'records/charges');
const getPasses = async () => (await getWritingApi().farePassAllocations.list({})).total;

/**
 * The reference is spread into the body, so the platform gets either `chargeId` or
 * `paymentMethodId`, whichever the flow has chosen.
 */
const buy: PurchaseAction<unknown> = async (reference) =>
  getWritingApi().farePassAllocations.post({ farePassId: pass.id, ...reference });
const buyTheOlderWay: PurchaseAction<unknown> = (reference) => {
  const body = { farePassId: pass.id, ...reference };
  const token = AuthenticatorHelper.getUserOrgToken();
  return LegacyApiClient.post(token, 'farePassAllocations', body, true);
};

/**
 * With `isServer` the card is cut down to its id. Without `supportedPaymentFlows` the helper can't
 * choose the client flow, so the platform has to take the money itself.
 */
const purchase = (digits: string | null, { price = pass.cost, action = buy, isServer = false }) => {
  const card = digits ? findCard(digits) : null;
  const method = card && isServer ? ({ id: card.id } as PaymentMethod) : card;
  return PaymentFlowHelper.purchase(method, { amount: price, currency: pass.currency }, action);
};

// Only the client flow leaves a charge record here: 4242 as stored gives 1, the same card cut down
// to its id gives 0, and no card gives 0 with a `paymentMethodId` of null.
test.each([
  { card: '4242', isServer: false, charges: 1 },
  { card: '4242', isServer: true, charges: 0 },
  { card: null, isServer: false, charges: 0 },
])('buys with $card, charged by the platform: $isServer', async ({ card, charges, isServer }) => {
  const before = await getPasses();
  expect(await purchase(card, { isServer })).toMatchObject({ success: true });
  expect(await getPasses()).toBe(before + 1);
  expect(await getCharges()).toHaveLength(charges);
});

test('what costs nothing needs no charge', async () => {
  const action = jest.fn(async () => 'done');
  // A price of 0 fails the helper's `amount > 0` check, so even a stored card goes the server way
  // and the action gets its id.
  expect(await purchase('4242', { price: 0, action })).toEqual({ success: true, value: 'done' });
  expect(action).toHaveBeenCalledWith({ paymentMethodId: findCard('4242')?.id });
  expect(await getCharges()).toHaveLength(0);
});

test.each([
  { way: 'client', action: buy },
  { way: 'older layer', action: buyTheOlderWay },
])('tells a refused payment from a new price, by the $way', async ({ action }) => {
  // The refusal's own message is passed on, while a new price gets the app's text, whatever the
  // error says.
  expect(await purchase('0002', { action, isServer: true })).toEqual({
    success: false,
    reason: { type: 'PaymentMethodError', message: 'Your card was declined.' },
  });
  // This purchase goes the client way: a charge of one minor unit less than the cost is taken
  // first, and the platform then finds it insufficient for the pass.
  expect(await purchase('4242', { action, price: pass.cost - 1 })).toEqual({
    success: false,
    reason: {
      type: 'PriceChange',
      message: 'Purchase price has changed, please re-confirm payment.',
    },
  });
});

test('a charge that is refused fails the purchase before the action', async () => {
  const action = jest.fn();
  // The charge is created outside the step that turns payment errors into a result, so a refusal
  // is thrown here and not returned as a failure.
  await expect(purchase('0002', { action })).rejects.toThrow('Your card was declined.');
  expect(action).not.toHaveBeenCalled();
});

// None of these leaves a usable answer, so the app can't know whether the money was taken and must
// not tell the rider that nothing was charged.
test.each([
  { refuse: true },
  { lose: true },
  { status: 502 },
  { body: 'empty' },
  { body: 'html' },
  { body: 'truncated' },
])('after a charge that ends with %o the rider is sent to the statement', async (effect) => {
  const action = jest.fn();
  await platform.disturb('POST', 'charges', effect);
  // The rejection is kept as a value, as the same error goes on to the handler that shows it.
  const error: unknown = await purchase('4242', { action }).catch((cause: unknown) => cause);
  expect(action).not.toHaveBeenCalled();

  handleActionError(error);
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(jest.mocked(showAlert).mock.calls[0]?.[1]).toContain('may have been charged');
});

// With `refuse` the request makes no pass, with `lose` the pass is made and only the answer is
// missing. The app can't tell one from the other, so it throws, and the charge taken beforehand
// stands in both cases.
test.each([
  { effect: { refuse: true }, bought: 0 },
  { effect: { lose: true }, bought: 1 },
])('an action without an answer is no success: $effect', async ({ effect, bought }) => {
  const before = await getPasses();
  await platform.disturb('POST', 'farePassAllocations', effect);
  await expect(purchase('4242', {})).rejects.toHaveProperty('request');
  expect(await getPasses()).toBe(before + bought);
  expect(await getCharges()).toHaveLength(1);
});

describe('a card whose bank asks', () => {
  type Bank = typeof RootNavigation.handleNavigateConfirmStripePayment;
  const agree = (clientSecret: string) =>
    axios.post(`${platform.regional}/outside/confirm?clientSecret=${clientSecret}`);

  const confirms: Bank = ({ clientSecret, onConfirmComplete }) => {
    void agree(clientSecret).then(() => onConfirmComplete(true));
    return true;
  };
  // The bank has agreed but the app hears `false`, so only the charge's status can show that the
  // payment went through.
  const isClosedTooSoon: Bank = ({ clientSecret, onConfirmComplete }) => {
    void agree(clientSecret).then(() => onConfirmComplete(false));
    return true;
  };
  const refuses: Bank = ({ onConfirmComplete }) => {
    onConfirmComplete(false);
    return true;
  };
  // The confirmation screen doesn't open, so `onConfirmComplete` is never called and the returned
  // `false` has to end the step.
  const cannotOpen: Bank = () => false;
  const handled = 'You did not complete the required step';

  test.each([
    { bank: confirms, result: { success: true } },
    { bank: isClosedTooSoon, result: { success: true } },
    { bank: refuses, result: { success: false } },
    { bank: cannotOpen, result: { success: false } },
  ])('$bank.name: $result', async ({ bank, result }) => {
    const opened = jest
      .spyOn(RootNavigation, 'handleNavigateConfirmStripePayment')
      .mockImplementation(bank);
    const before = await getPasses();
    const answer = await purchase('3155', {});
    expect(answer).toMatchObject(result);
    if (!answer.success) expect(answer.reason.message).toContain(handled);
    // The action runs only after the confirmation and the status have been weighed, so a failed
    // step leaves the number of passes as it was.
    expect(await getPasses()).toBe(before + (result.success ? 1 : 0));
    expect(opened).toHaveBeenCalledTimes(1);
    opened.mockRestore();
  });

  // The slow bank settles the charge after the app has had its callback. A status of `failed` is
  // looked at before the missing confirmation, so the rider is told of the failed payment and not
  // of a step left undone.
  test.each([
    { status: 'succeeded', bank: isClosedTooSoon, result: { success: true } },
    { status: 'succeeded', bank: confirms, result: { success: true } },
    {
      status: 'failed',
      bank: isClosedTooSoon,
      result: { reason: { message: expect.stringContaining('You have not been charged') } },
    },
  ])('may answer late: $status, $bank.name', async ({ status, bank, result }) => {
    const opened = jest
      .spyOn(RootNavigation, 'handleNavigateConfirmStripePayment')
      .mockImplementation(bank);
    await platform.control('PUT', 'scenarios/slowBank', { seconds: 4, status });
    expect(await purchase('3155', {})).toMatchObject(result);
    opened.mockRestore();
  });

  test('may have been charged when nobody can say what the bank answered', async () => {
    const opened = jest
      .spyOn(RootNavigation, 'handleNavigateConfirmStripePayment')
      .mockImplementation(isClosedTooSoon);
    const action = jest.fn();
    // Reading the charge back fails, so after the page was closed too soon nothing tells what the
    // bank decided. The purchase has to reject as uncertain, without running the action.
    await platform.disturb('GET', 'charges/*', { refuse: true });
    const bought = purchaseOnce({
      kind: 'pass',
      paymentMethod: findCard('3155'),
      price: { amount: 100, currency: 'cad' },
      findDone: async () => null,
      action,
    });
    await expect(bought).rejects.toThrow(UncertainOutcomeError);
    expect(action).not.toHaveBeenCalled();
    opened.mockRestore();
  });

  test('can’t be paid with once it is gone from the store', async () => {
    // The card is taken before the store is cleared, so it still carries its payment flows and the
    // client way is chosen. The bank step then looks it up by id, finds nothing and fails, which
    // ends as `HandleActionError`.
    const card = findCard('3155');
    PaymentMethodStore.clear();
    const action = jest.fn();
    const price = { amount: 100, currency: 'cad' };
    expect(await PaymentFlowHelper.purchase(card, price, action)).toMatchObject({
      reason: { type: 'HandleActionError' },
    });
    expect(action).not.toHaveBeenCalled();
  });
});
