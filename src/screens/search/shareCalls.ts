import { delay } from '@/domain/time/delay';

const MOST_WAIT_MS = 1500;

/**
 * For answers that are the same whatever the rider types: searches that overlap share one call. One that
 * takes long may have got lost, as in a tunnel: the next search then asks anew, and takes what comes first.
 */
export function shareCalls<Answer>() {
  const running = new Map<string, Promise<Answer>>();

  const begin = (key: string, start: () => Promise<Answer>) => {
    const call = start().finally(() => {
      if (running.get(key) === call) running.delete(key);
    });
    running.set(key, call);
    return call;
  };

  return async (key: string, start: () => Promise<Answer>): Promise<Answer> => {
    const earlier = running.get(key);
    if (!earlier) return begin(key, start);

    const askAnew = async () => {
      await delay(MOST_WAIT_MS);
      const newest = running.get(key);
      return newest === earlier ? begin(key, start) : (newest ?? earlier);
    };
    return Promise.race([earlier, askAnew()]);
  };
}
