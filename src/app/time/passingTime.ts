import { computed, createAtom } from 'mobx';

const TICK_MS = 5000;

let timer: ReturnType<typeof setInterval> | undefined;

const atom = createAtom(
  'passingTime',
  () => {
    timer = setInterval(() => atom.reportChanged(), TICK_MS);
  },
  () => clearInterval(timer),
);

/**
 * Works out a text that counts down, in an observer: while that shows, the text is worked out anew
 * every few seconds, and drawn when it has changed. Records alone don't do that, since a refresh
 * that finds them unchanged disturbs nobody.
 */
export function withPassingTime<T>(read: () => T): T {
  return computed(() => {
    atom.reportObserved();
    return read();
  }).get();
}
