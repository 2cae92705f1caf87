import { useOneChange } from '@/ui/state/useOneChange';

/** What the buttons of a payment method share. A button that stands alone has its own. */
export const useMethodChange = () => useOneChange<'remove' | 'makeDefault'>();
