/*
 * Plays both sides of single sign-on. The auth route answers with the address of a page on which a
 * person is picked; the pick goes through the platform's redirect to the app's redirectUri, and
 * the callback trades the code for a session. The state holds the redirectUri and travels along,
 * so it is read at the start and again at the redirect. Codes are kept per world until they are
 * used.
 */
import { object, text, type Check } from '../frame/checks';
import { fail } from '../frame/Failure';
import { fixedId, newId } from '../frame/ids';
import { perWorld } from '../frame/perWorld';
import { Reply } from '../frame/Reply';
import { openRoute, type Family } from '../frame/route';
import type { World } from '../frame/World';
import { outsidePage } from '../outsidePage';
import { cityOf } from './organizations';
import { emptyRider, riders, seededRiderId } from './riders';
import { openSession } from './signIn';

/** Who can prove at the identity provider who they are. */
const people = ['Robin Lindqvist', 'Kim Aas, without a phone number'] as const;
type Person = (typeof people)[number];

/** Who a code stands for. Each serves once. */
const codes = perWorld(() => new Map<string, Person>());

const redirectPath = '/v1/identity/workos/riderRedirect';

/**
 * Text that is missing, isn't JSON or lacks a field ends in the same ValidationError, as the try
 * takes in the checks too.
 */
const readState: Check<{ redirectUri: string }> = (value, name) => {
  try {
    return object({ mobileAppId: text, redirectUri: text })(JSON.parse(text(value, name)), name);
  } catch {
    return fail('ValidationError', 'The state can’t be read.');
  }
};

/** Single sign-on: the platform's part in it, and the page of the identity provider. */

export const singleSignOnFamily: Family = {
  routes: [
    openRoute('POST identity/workos/auth', (call) => {
      const wish = call.body(object({ domain: text, redirectURI: text, state: text }));
      readState(wish.state, 'state');
      const { global } = call.world.origins;
      const query = new URLSearchParams({ state: wish.state });
      return { authorizationUrl: `${global}/outside/identity?${query}` };
    }),
    openRoute(
      'GET /outside/identity',
      ({ world, query }) => {
        // Always to the platform's own redirect: nobody else may get hold of a code.
        const back = (answer: Record<string, string>) => {
          const values = new URLSearchParams({ ...answer, state: query.text('state') ?? '' });
          return `${world.origins.regional}${redirectPath}?${values}`;
        };
        // Runs for each person whenever the page is built, so each button has a fresh code, and
        // those not picked stay in the map.
        const codeOf = (person: Person) => {
          const code = newId();
          codes(world).set(code, person);
          return code;
        };
        return outsidePage('Who are you?', [
          ...people.map((person) => ({ label: person, leadsTo: back({ code: codeOf(person) }) })),
          { label: 'Cancel', leadsTo: back({ error: 'access_denied' }) },
        ]);
      },
      { host: 'both' },
    ),
    openRoute('GET identity/workos/riderRedirect', ({ world, query }) => {
      const { redirectUri } = readState(query.text('state'), 'state');
      // Checked here and not just at the start, as the state has been outside in between and may
      // differ from the one read there.
      if (!mayLeadTo(world, redirectUri)) {
        fail('BadRequestError', 'This sign-in leads to an address that isn’t known.');
      }
      const address = new URL(redirectUri);
      // Just these two are passed on: code after a pick, error after Cancel. Other parameters that
      // the address already has are kept.
      for (const key of ['code', 'error']) {
        const value = query.text(key);
        if (value) address.searchParams.set(key, value);
      }
      return Reply.redirect(address.href);
    }),
    openRoute('POST identity/workos/callback/rider', (call) => {
      const { code, organizationId } = call.body(object({ code: text, organizationId: text }));
      cityOf(organizationId);
      const person = codes(call.world).get(code);
      if (!person) return fail('BadRequestError', 'This sign-in has expired. Please try again.');

      // Deleted before the session opens, so a second try with the same code is told that it has
      // expired.
      codes(call.world).delete(code);
      return openSession(call.world, organizationId, riderOf(call.world, person, organizationId));
    }),
  ],
};

/** Only to origins or addresses that were given at the start. */
const mayLeadTo = (world: World, address: string): boolean =>
  (world.options.returnTo ?? []).some(
    (known) => address === known || address.startsWith(`${known}/`),
  );

/**
 * The first person is the seeded rider. The other is added at their first sign-in to an
 * organisation, and the fixed id lets later sign-ins find that record instead of adding another.
 */
function riderOf(world: World, person: Person, organizationId: string): string {
  if (person === people[0]) return seededRiderId(organizationId);

  const id = fixedId(`rider without a number of ${organizationId}`);
  const all = riders(world).of({ organizationId, riderId: id });
  if (!all.find(id)) all.add({ ...emptyRider, id, firstName: 'Kim', lastName: 'Aas' });
  return id;
}
