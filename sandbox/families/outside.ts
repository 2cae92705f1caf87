import type { OpenCall } from '../frame/Call';
import { fail } from '../frame/Failure';
import { Reply } from '../frame/Reply';
import { openRoute, type Family } from '../frame/route';
import { outsidePage } from '../outsidePage';
import { stripeScript } from '../stripeScript';
import { addCard, askBank, cardSetups, charges } from './payments';

const both = { host: 'both' } as const;
const DECLINED = encodeURIComponent('Your card was declined.');

/** Pages of third parties that the app opens. */
export const outsideFamily: Family = {
  routes: [
    openRoute('GET /outside/stripe.js', () => stripeScript, both),
    openRoute(
      'GET /outside/checkout',
      (call) => {
        const sessionId = call.query.text('sessionId') ?? '';
        const { successUrl, cancelUrl, kind } = setupOf(call, sessionId);
        const add = `/outside/checkout/add?sessionId=${encodeURIComponent(sessionId)}`;
        return outsidePage(kind === 'card' ? 'Add a card' : 'Add an account', [
          {
            label: 'Add',
            post: add,
            leadsTo: successUrl.replace('{CHECKOUT_SESSION_ID}', sessionId),
          },
          { label: 'Cancel', leadsTo: cancelUrl },
        ]);
      },
      both,
    ),
    openRoute(
      'POST /outside/checkout/add',
      (call) => useSetup(call, call.query.text('sessionId') ?? ''),
      both,
    ),
    openRoute(
      'GET /outside/setup',
      (call) => {
        const key = call.query.text('clientSecret') ?? '';
        setupOf(call, key);
        const secret = `clientSecret=${encodeURIComponent(key)}`;
        return outsidePage('Add a card', [
          { label: 'Add', post: `/outside/setup?${secret}`, leadsTo: '/success?sheet=added' },
          { label: 'Add a card whose bank asks', leadsTo: `/outside/setup/bank?${secret}` },
          { label: 'Add a card that is declined', leadsTo: `/cancel?sheet=${DECLINED}` },
          { label: 'Close', leadsTo: '/cancel?sheet=closed' },
        ]);
      },
      both,
    ),
    openRoute(
      'GET /outside/setup/bank',
      (call) => {
        const key = call.query.text('clientSecret') ?? '';
        const add = `/outside/setup?clientSecret=${encodeURIComponent(key)}`;
        return outsidePage('Your bank asks: is this your card?', [
          { label: 'Confirm', post: add, leadsTo: '/success?sheet=added' },
          { label: 'Refuse', leadsTo: `/cancel?sheet=${DECLINED}` },
        ]);
      },
      both,
    ),
    openRoute(
      'POST /outside/setup',
      (call) => useSetup(call, call.query.text('clientSecret') ?? ''),
      both,
    ),
    openRoute(
      'GET /outside/confirm',
      (call) => {
        const clientSecret = call.query.text('clientSecret') ?? '';
        const { amount, currency } = findCharge(call, clientSecret);
        const confirm = `/outside/confirm?clientSecret=${encodeURIComponent(clientSecret)}`;
        return outsidePage(`Your bank asks: pay ${amount} ${currency} (minor units)?`, [
          { label: 'Confirm', post: confirm, leadsTo: '/success?stripe_confirm=success' },
          { label: 'Refuse', leadsTo: '/cancel?stripe_confirm=cancel' },
        ]);
      },
      both,
    ),
    openRoute(
      'POST /outside/confirm',
      (call) => {
        const { id } = findCharge(call, call.query.text('clientSecret') ?? '');
        charges(call.world).change(id, askBank(call.world));
      },
      both,
    ),
    // Where the pages above end, should the app let them.
    openRoute('GET /success', () => Reply.html('<p>Done.</p>'), both),
    openRoute('GET /cancel', () => Reply.html('<p>Cancelled.</p>'), both),
  ],
};

const setupOf = ({ world }: OpenCall, key: string) =>
  cardSetups(world).get(key) ?? fail('NotFoundError', 'This page has expired.');

/** Each serves once. */
function useSetup(call: OpenCall, key: string) {
  const { owner, kind } = setupOf(call, key);
  cardSetups(call.world).delete(key);
  const { id } = addCard(call.world, owner, kind);
  return { id };
}

const findCharge = ({ world }: OpenCall, clientSecret: string) =>
  charges(world)
    .all()
    .find(({ actionRequired }) => actionRequired?.clientSecret === clientSecret) ??
  fail('NotFoundError', 'This payment can’t be found.');
