import { useOneChange } from '@/ui/state/useOneChange';

/** What the buttons of a payment method share. */
export const useMethodChange = () => useOneChange<'remove' | 'makeDefault'>();
