import { useLeave } from '@/ui/navigation/useLeave';
import { showConfirmation } from './showConfirmation';

/** Confirms what the rider did, and goes back one screen unless they have gone themselves. */
export function useConfirmAndLeave(): (text: string) => Promise<void> {
  const leave = useLeave();
  return async (text) => {
    await showConfirmation({ text });
    leave();
  };
}
