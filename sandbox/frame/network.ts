/*
 * Works out what happens to one incoming call: refused, delayed, failed or left alone. Four
 * scenarios, the ordered faults and the configured latency are combined into one result. The
 * counters hang on the world, so a reset begins their patterns anew.
 */
import { number, oneOf, whole, withDefault } from './checks';
import type { Disturbance } from './Faults';
import { Failure } from './Failure';
import { perWorld } from './perWorld';
import { defineScenario } from './scenario';
import type { Host, World } from './World';

const offline = defineScenario('offline', {
  host: withDefault(oneOf<Host>({ global: 'global', regional: 'regional' }), 'regional'),
});
const serverErrors = defineScenario('serverErrors', {
  status: withDefault(whole, 503),
  share: withDefault(number, 1),
});
const slow = defineScenario('slow', { ms: withDefault(number, 3000) });
const shuffled = defineScenario('shuffled', { ms: withDefault(number, 2000) });

export const networkScenarios = [offline, serverErrors, slow, shuffled];

const counters = perWorld(() => ({ answered: 0, shuffled: 0 }));
const shuffledShares = [1, 0.3, 0.6, 0];

/** What the network and the ordered faults do to one call. */
export function disturb(
  world: World,
  call: { host: Host; method: string; path: string },
): Disturbance {
  // Returns before the faults and counters are touched, so a call refused here doesn't shift the
  // pattern for later ones.
  if (offline(world)?.host === call.host) return { refuse: true };

  const met = world.faults.meet(call);
  const counter = counters(world);
  const shuffledMs = shuffled(world)?.ms ?? 0;
  // With 2000 ms, four calls in a row wait 2000, 600, 1200 and 0 ms, so later ones can overtake
  // earlier ones.
  const share = shuffledMs && (shuffledShares[counter.shuffled++ % shuffledShares.length] ?? 0);
  const delayMs =
    (met.delayMs ?? 0) +
    (world.options.latencyMs ?? 0) +
    (slow(world)?.ms ?? 0) +
    share * shuffledMs;

  // An ordered failure wins, and `serverError` then doesn't count the call.
  return { ...met, delayMs, failure: met.failure ?? serverError(world) };
}

/** Fails an even share of the calls, the same ones at each run. */
function serverError(world: World): Failure | undefined {
  const errors = serverErrors(world);
  if (!errors) return undefined;
  const count = counters(world).answered++;
  // Hits where the running total passes a whole number: a share of 0.25 fails the fourth call, the
  // eighth and so on, and 1 fails each.
  const isHit = Math.floor((count + 1) * errors.share) > Math.floor(count * errors.share);
  return isHit ? Failure.ofStatus(errors.status) : undefined;
}
