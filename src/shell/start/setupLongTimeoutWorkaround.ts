import { afterInteractions } from '@/device/afterInteractions';
import { OS } from '@/device/os';
import { OsType } from '@/domain/enumerations/OsType';

const LONGEST_MS = 60_000;
const PREFIX = '_lt_';

type Timer = ReturnType<typeof setTimeout>;
type Callback = (...args: unknown[]) => void;

/** Android keeps the phone awake for long timers: those over a minute run as a chain of shorter ones. */
export function setupLongTimeoutWorkaround(): void {
  if (OS !== OsType.Android) return;

  const startTimer = globalThis.setTimeout;
  const cancelTimer = globalThis.clearTimeout;
  /** The timer that stands for each long timeout at the moment. */
  const timers = new Map<string, Timer | null>();
  let lastNumber = 0;

  const step = (id: string, deadline: number, finish: () => void) => {
    const left = deadline - Date.now();
    if (left > 1) {
      const next = () => step(id, deadline, finish);
      timers.set(id, startTimer(next, Math.min(left, LONGEST_MS)));
      return;
    }
    afterInteractions(() => {
      if (timers.delete(id)) finish();
    });
  };

  const startLongTimeout = (callback: Callback, delay: number, args: unknown[]) => {
    const id = `${PREFIX}${++lastNumber}`;
    timers.set(id, null);
    step(id, Date.now() + delay, () => callback(...args));
    return id;
  };

  const setTimeout = (callback: Callback, delay?: number, ...args: unknown[]) =>
    typeof delay === 'number' && delay > LONGEST_MS
      ? startLongTimeout(callback, delay, args)
      : startTimer(callback, delay, ...args);

  const clearTimeout = (id?: Timer | string) => {
    if (typeof id !== 'string' || !id.startsWith(PREFIX)) {
      cancelTimer(id);
      return;
    }
    const timer = timers.get(id);
    if (timer) cancelTimer(timer);
    timers.delete(id);
  };

  Object.assign(globalThis, { setTimeout, clearTimeout });
}
