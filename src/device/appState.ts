import { AppState } from 'react-native';

/** Whether the rider is looking at the app right now. */
export const isInForeground = (): boolean => AppState.currentState === 'active';

/** Calls each time the rider comes back to the app. Gives what ends it. */
export function onReturn(listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') listener();
  });
  return () => subscription.remove();
}
