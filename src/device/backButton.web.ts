import type { BackButton } from './backButton.types';

const listeners = new Set<{ handler: () => boolean }>();

window.addEventListener('keydown', (event) => {
  if (event.key === 'Escape') [...listeners].reverse().some(({ handler }) => handler());
});

/** Escape is the browser's back button. */
export const backButton: BackButton = {
  subscribe: (handler) => {
    const listener = { handler };
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
