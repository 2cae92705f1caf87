/**
 * How to add a family of calls: one file in `families/`, and its name in `families.ts`.
 *
 *   const services = defineRecords<Service>({ name: 'services', word: 'service', belongsTo: 'organization' });
 *
 *   export const servicesFamily: Family = {
 *     records: [services],
 *     routes: [
 *       route('GET services', (call) => call.page(call.records(services).all())),
 *       route('PATCH services/{id}', (call) =>
 *         call.records(services).change(call.params.id, call.body(object({ name: optional(text) })))),
 *     ],
 *     seed(world, size) { … services(world).of({ organizationId }).add({ … }) … },
 *   };
 *
 * - `route` is for signed-in riders: `call.records(…)` then sees only what is the rider's or the
 *   organisation's, and another owner's record answers 404 by itself. `openRoute` needs no token.
 * - A path stands under `/v1/`, unless it begins with a slash.
 * - Return a JSON value, nothing (204), or a `Reply` for pages, pictures and redirects. Refuse with `fail`.
 * - What depends on time is worked out from `call.world.clock.now` at each call; no timers.
 */
import type { OpenCall, RiderCall } from './Call';
import type { RecordsOf } from './Records';
import type { Scenario } from './scenario';
import type { Host, World } from './World';

/** `calm` is `full` without a ride on its way, a review that is due and a notice to confirm. */
export const Size = { full: 'full', calm: 'calm', empty: 'empty', large: 'large' } as const;
export type Size = keyof typeof Size;

export type Family = {
  routes: Route[];
  /** Open to `/control/records/…`. */
  records?: RecordsOf<{ id: string }>[];
  scenarios?: Scenario[];
  seed?(world: World, size: Size): void;
};

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
export type Signature = `${Method} ${string}`;

/** `{ id: string }` for 'GET requests/{id}'. */
export type Params<S extends string> = S extends `${string}{${infer Name}}${infer Rest}`
  ? { [K in Name]: string } & Params<Rest>
  : unknown;

type RouteOptions = { host?: Host | 'both'; status?: number };
type Answer = unknown;

export type Route = {
  method: string;
  segments: string[];
  host: Host | 'both';
  /** The status of an answer that has a body. */
  status: number;
} & (
  | { isOpen: true; handle: (call: OpenCall<never>) => Answer }
  | { isOpen: false; handle: (call: RiderCall<never>) => Answer }
);

export const route = <S extends Signature>(
  signature: S,
  handle: (call: RiderCall<Params<S>>) => Answer,
  options?: RouteOptions,
): Route => ({ ...describe(signature, options), isOpen: false, handle });

export const openRoute = <S extends Signature>(
  signature: S,
  handle: (call: OpenCall<Params<S>>) => Answer,
  options?: RouteOptions,
): Route => ({ ...describe(signature, options), isOpen: true, handle });

function describe(signature: Signature, { host = 'regional', status }: RouteOptions = {}) {
  const [method = '', path = ''] = signature.split(' ');
  const segments = (path.startsWith('/') ? path.slice(1) : `v1/${path}`).split('/');
  return { method, segments, host, status: status ?? (method === 'POST' ? 201 : 200) };
}

/** The route for a path that came in, with the path's parameters. A literal segment goes before `{id}`. */
export function findRoute(routes: Route[], method: string, segments: string[]) {
  const fitting = routes
    .filter((each) => each.method === method && each.segments.length === segments.length)
    .filter((each) => each.segments.every((part, at) => isParam(part) || part === segments[at]))
    .sort((a, b) => a.segments.filter(isParam).length - b.segments.filter(isParam).length);
  const found = fitting[0];
  if (!found) return undefined;

  const params = Object.fromEntries(
    found.segments.flatMap((part, at) =>
      isParam(part) ? [[part.slice(1, -1), segments[at]]] : [],
    ),
  );
  return { route: found, params };
}

const isParam = (segment: string) => segment.startsWith('{');
