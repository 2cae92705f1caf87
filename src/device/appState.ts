import { AppState } from 'react-native';

/** Whether the rider is looking at the app right now. */
export const isInForeground = (): boolean => AppState.currentState === 'active';

/** Calls each time the rider comes back to the app, with how long they were away. Gives what ends it. */
export function onReturn(listener: (awayMs: number) => void): () => void {
  let leftAt = Date.now();
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') listener(Date.now() - leftAt);
    else leftAt = Date.now();
  });
  return () => subscription.remove();
}
