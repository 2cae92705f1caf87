import { createAtom } from 'mobx';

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
 * Works out a text that counts down, in an observer: while that shows, it is drawn anew every few
 * seconds. Records alone don't do that, since a refresh that finds them unchanged disturbs nobody.
 */
export function withPassingTime<T>(read: () => T): T {
  atom.reportObserved();
  return read();
}
