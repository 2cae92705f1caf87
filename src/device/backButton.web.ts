import type { BackButton } from './backButton.types';

const listeners = new Set<{ handler: () => boolean }>();

const handleKey = ({ key }: KeyboardEvent) => {
  if (key !== 'Escape') return;

  // While a rider types, the first press only puts the phone's keyboard away.
  const focused = document.activeElement;
  if (focused instanceof HTMLInputElement || focused instanceof HTMLTextAreaElement) focused.blur();
  else [...listeners].reverse().some(({ handler }) => handler());
};
// Text fields stop their key events, so this listens before them.
window.addEventListener('keydown', handleKey, { capture: true });

/** Escape is the browser's back button. */
export const backButton: BackButton = {
  subscribe: (handler) => {
    const listener = { handler };
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
