import { object, text, type Check } from '../frame/checks';
import { fail } from '../frame/Failure';
import { newId } from '../frame/ids';
import { perWorld } from '../frame/perWorld';
import { Reply } from '../frame/Reply';
import { openRoute, type Family } from '../frame/route';
import type { World } from '../frame/World';
import { outsidePage } from '../outsidePage';
import { cityOf } from './organizations';
import { emptyRider, riders, seededRiderId } from './riders';
import { openSession } from './signIn';

/** Who chose what on the identity page; each code passes once. */
const codes = perWorld(() => new Map<string, 'known' | 'new'>());

const redirectPath = '/v1/identity/workos/riderRedirect';

const state: Check<{ redirectUri: string }> = (value, name) => {
  try {
    return object({ redirectUri: text })(JSON.parse(text(value, name)), name);
  } catch {
    return fail('ValidationError', 'The state can’t be read.');
  }
};

/** Single sign-on: the platform's part of it, and the page of the identity provider. */
export const identityFamily: Family = {
  routes: [
    openRoute('POST identity/workos/auth', (call) => {
      const wish = call.body(object({ domain: text, redirectURI: text, state: text }));
      state(wish.state, 'state');
      if (!URL.canParse(wish.redirectURI) || new URL(wish.redirectURI).pathname !== redirectPath) {
        fail('ValidationError', 'This address can’t take a rider back.');
      }
      const query = new URLSearchParams({ redirectURI: wish.redirectURI, state: wish.state });
      return { authorizationUrl: `${call.world.origins.global}/outside/identity?${query}` };
    }),
    openRoute(
      'GET /outside/identity',
      ({ world, query }) => {
        const back = new URL(redirectPath, world.origins.regional);
        back.searchParams.set('state', query.text('state') ?? '');
        const withCode = (who: 'known' | 'new') => {
          const code = newId();
          codes(world).set(code, who);
          return `${back}&code=${code}`;
        };
        return outsidePage('Who are you?', [
          { label: 'Robin Lindqvist', leadsTo: withCode('known') },
          { label: 'Someone new', leadsTo: withCode('new') },
          { label: 'Cancel', leadsTo: `${back}&error=access_denied` },
        ]);
      },
      { host: 'global' },
    ),
    openRoute('GET identity/workos/riderRedirect', ({ world, query }) => {
      const { redirectUri } = state(query.text('state'), 'state');
      if (!mayReturnTo(world, redirectUri)) {
        return fail(
          'BadRequestError',
          'The sandbox wasn’t started with this address to return to.',
        );
      }
      const address = new URL(redirectUri);
      for (const key of ['code', 'error']) {
        const value = query.text(key);
        if (value) address.searchParams.set(key, value);
      }
      return Reply.redirect(address.href);
    }),
    openRoute('POST identity/workos/callback/rider', (call) => {
      const { code, organizationId } = call.body(object({ code: text, organizationId: text }));
      cityOf(organizationId);
      const who = codes(call.world).get(code);
      codes(call.world).delete(code);
      if (!who) return fail('BadRequestError', 'This sign-in has expired.');
      if (who === 'known') {
        return openSession(call.world, organizationId, seededRiderId(organizationId));
      }
      const id = newId();
      riders(call.world)
        .of({ organizationId, riderId: id })
        .add({ ...emptyRider, id });
      return openSession(call.world, organizationId, id);
    }),
  ],
};

/** Nobody but the app may get hold of a code. */
function mayReturnTo({ options }: World, address: string): boolean {
  if (!URL.canParse(address)) return false;
  const { protocol, host, pathname } = new URL(address);
  return (options.returnTo ?? []).some((each) => {
    const allowed = new URL(each);
    return (
      allowed.protocol === protocol &&
      allowed.host === host &&
      pathname.startsWith(allowed.pathname)
    );
  });
}
