import { useAction } from '@/ui/state/useAction';

/** One change at a time: a payment method can't become the default while it is being removed. */
export function useMethodChange() {
  const { runningWith, run: change } = useAction(
    async (_key: 'remove' | 'makeDefault', send: () => Promise<void>) => send(),
  );
  return { busyKey: runningWith?.[0], change };
}
