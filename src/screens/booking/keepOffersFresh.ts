import { onReturn } from '@/device/appState';

const REFRESH_MS = 20_000;

/**
 * Renews offers while they show, and at once when the rider comes back after longer than that: in a pocket the
 * app's timers stand still. Gives what ends it.
 */
export function keepOffersFresh(refresh: () => unknown): () => void {
  const timer = setInterval(refresh, REFRESH_MS);
  const stopListening = onReturn((awayMs) => {
    if (awayMs >= REFRESH_MS) refresh();
  });
  return () => {
    clearInterval(timer);
    stopListening();
  };
}
