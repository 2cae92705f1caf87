import { RequestCancellationReason } from '@/domain/enumerations/RequestCancellationReason';
import { RequestCancelledBy } from '@/domain/enumerations/RequestCancelledBy';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { vancouver } from './cities';
import { scenarios } from './createWorld';
import { families } from './families';
import { bookBetween } from './families/history';
import { cityOf, organizations } from './families/organizations';
import { requests } from './families/requests';
import { riders, seededRiderId } from './families/riders';
import { openCodes, openSession } from './families/signIn';
import type { OpenCall } from './frame/Call';
import {
  either,
  flag,
  list,
  mapping,
  number,
  object,
  oneOf,
  optional,
  text,
  withDefault,
} from './frame/checks';
import { fail } from './frame/Failure';
import type { Owner } from './frame/Records';
import { openRoute, type Params, type Route, type Signature, Size } from './frame/route';
import type { World } from './frame/World';
import { readTime } from './options';
import { inState } from './ride';
import { ridePlans } from './ridePlans';

const control = <S extends Signature>(
  signature: S,
  handle: (call: OpenCall<Params<S>>) => unknown,
) => openRoute(signature, handle, { host: 'both', status: 200 });

const recordKinds = families.flatMap((family) => family.records ?? []);
const texts = optional(list(text));

/** The ways to steer the sandbox. No fault touches them. */
export const controlRoutes: Route[] = [
  control('POST /control/reset', (call) => {
    const { seed } = call.body(object({ seed: withDefault(oneOf(Size), 'full') }));
    call.world.startOver(seed);
  }),

  control('GET /control/clock', ({ world }) => world.clock),
  control('PUT /control/clock', (call) => {
    const { now, frozen } = call.body(
      object({ now: optional(either(number, text)), frozen: optional(flag) }),
    );
    call.world.clock.set({ now: now === undefined ? undefined : readTs(now), frozen });
    return call.world.clock;
  }),
  control('POST /control/clock/advance', (call) => {
    call.world.clock.advance(call.body(object({ seconds: number })).seconds);
    return call.world.clock;
  }),

  control('GET /control/scenarios', ({ world }) => activeScenarios(world)),
  control('PUT /control/scenarios/{name}', (call) => {
    findScenario(call.params.name).turnOn(call.world, call.body(mapping));
    return activeScenarios(call.world);
  }),
  control('DELETE /control/scenarios/{name}', (call) =>
    findScenario(call.params.name).turnOff(call.world),
  ),

  control('PUT /control/organizations/{id}/flags', (call) => {
    const { id } = call.params;
    const { on = [], off = [], only } = call.body(object({ on: texts, off: texts, only: texts }));
    const { featureFlags } = organizations(call.world).get(id);
    const flags = only ?? [...featureFlags, ...on].filter((each) => !off.includes(each));
    return organizations(call.world).change(id, { featureFlags: [...new Set(flags)] });
  }),

  control('GET /control/records/{type}', (call) => {
    const records = recordsOf(call);
    return (call.query.text('riderId') ? records.of(ownerIn(call)) : records).all();
  }),
  control('GET /control/records/{type}/{id}', (call) => recordsOf(call).get(call.params.id)),
  control('POST /control/records/{type}', (call) =>
    recordsOf(call).of(ownerIn(call)).add(call.body(mapping)),
  ),
  control('PATCH /control/records/{type}/{id}', (call) =>
    recordsOf(call).change(call.params.id, call.body(mapping)),
  ),
  control('DELETE /control/records/{type}/{id}', (call) => recordsOf(call).remove(call.params.id)),

  control('POST /control/rides', (call) => {
    const { riderId, pickupTs, scenario } = call.body(
      object({ riderId: optional(text), pickupTs: optional(number), scenario: optional(text) }),
    );
    if (scenario) findScenario(scenario).turnOn(call.world, {});
    const owner = ownerOf(call.world, { riderId });
    // In the list of trips, the places tell a later ride from one for now.
    const choice = pickupTs ? 2 : 1;
    return bookBetween(call.world, owner, cityOf(owner.organizationId), choice, { pickupTs });
  }),
  control('POST /control/requests/{id}/status', (call) => {
    const { status, cancelledBy, reason } = call.body(
      object({
        status: oneOf(RequestStatus),
        cancelledBy: withDefault(oneOf(RequestCancelledBy), RequestCancelledBy.Admin),
        reason: withDefault(oneOf(RequestCancellationReason), RequestCancellationReason.Other),
      }),
    );
    const { id } = requests(call.world).get(call.params.id);
    const plan = ridePlans(call.world).get(id);
    if (!plan) return fail('ConflictError', 'This ride doesn’t run by the clock.');
    const { now } = call.world.clock;
    ridePlans(call.world).set(id, inState(plan, now, status, { cancelledBy, reason, notes: '' }));
    return requests(call.world).get(id);
  }),

  control('POST /control/tokens', (call) => {
    const { expires, ...wanted } = call.body(
      object({
        riderId: optional(text),
        organizationId: optional(text),
        expires: optional(number),
      }),
    );
    const owner = ownerOf(call.world, wanted);
    const session = openSession(call.world, owner.organizationId, owner.riderId, expires);
    return { ...session, stored: storedSignIn(call.world, owner, session.token) };
  }),
  control('GET /control/codes', ({ world }) => openCodes(world)),

  control('POST /control/faults', (call) => call.world.faults.add(call.body(mapping))),
  control('DELETE /control/faults', ({ world }) => world.faults.removeAll()),
  control('DELETE /control/faults/{id}', (call) => call.world.faults.remove(call.params.id)),
  control('POST /control/faults/{id}/release', (call) => call.world.faults.release(call.params.id)),

  control('GET /control/calls', ({ world }) => world.calls),
  control('DELETE /control/calls', ({ world }) => void world.calls.splice(0)),
];

/** What the app keeps of a sign-in. An install that begins with it is signed in. */
function storedSignIn(world: World, { organizationId, riderId }: Required<Owner>, token: string) {
  const rider = riders(world).get(riderId);
  return {
    userId: riderId,
    userOrgToken: token,
    organization: organizations(world).get(organizationId),
    user: rider,
    rider,
    permissions: [],
    orgLoginDataList: [{ organizationId, userOrgToken: token }],
    regionalHost: world.origins.regional,
  };
}

function readTs(time: string | number): number {
  try {
    return readTime(time);
  } catch (error) {
    return fail('ValidationError', error instanceof Error ? error.message : String(error));
  }
}

const activeScenarios = (world: World) =>
  Object.fromEntries(
    scenarios.flatMap((each) => {
      const settings = each.settings(world);
      return settings ? [[each.scenarioName, settings]] : [];
    }),
  );

function findScenario(name: string) {
  const known = scenarios.map((each) => each.scenarioName).join(', ');
  return (
    scenarios.find((each) => each.scenarioName === name) ??
    fail('NotFoundError', `There is no scenario ${name}. These are known: ${known}.`)
  );
}

function recordsOf({ world, params }: OpenCall<{ type: string }>) {
  const known = recordKinds.map((each) => each.kindName).join(', ');
  const kind = recordKinds.find((each) => each.kindName === params.type);
  return kind?.(world) ?? fail('NotFoundError', `There are no ${params.type}, but ${known}.`);
}

/** `?organizationId=…&riderId=…` tell whose records are meant, or whose a new one is. */
const ownerIn = ({ world, query }: OpenCall) =>
  ownerOf(world, { organizationId: query.text('organizationId'), riderId: query.text('riderId') });

/** What isn't told: the seeded rider, and the first organisation. */
function ownerOf(world: World, { organizationId, riderId }: Partial<Owner>): Required<Owner> {
  const organization = organizationId ?? (riderId && riders(world).ownerOf(riderId).organizationId);
  const city = organization ? cityOf(organization) : vancouver;
  return {
    organizationId: city.organizationId,
    riderId: riderId ?? seededRiderId(city.organizationId),
  };
}
