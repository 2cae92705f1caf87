import { saveAutoTopUp, stopAutoTopUp } from '@/app/requests/wallet';
import { useWalletChange } from './useWalletChange';

/** Saves or stops the automatic top-up. */
export function useAutoLoadChange() {
  const { busyKey, change } = useWalletChange<'save' | 'stop'>();
  return {
    busyKey,
    save: (...settings: Parameters<typeof saveAutoTopUp>) =>
      change('save', () => saveAutoTopUp(...settings)),
    stop: (id: string) => change('stop', () => stopAutoTopUp(id)),
  };
}
