import { useAction } from './useAction';

/**
 * For buttons that change the same thing: only one change runs at a time, as nothing can be saved while
 * it is being removed. `busyKey` names the one that runs.
 */
export function useOneChange<Key extends string>() {
  const { runningWith, run: change } = useAction(async (_key: Key, send: () => Promise<void>) =>
    send(),
  );
  return { busyKey: runningWith?.[0], change };
}
