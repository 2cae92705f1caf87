import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

export const splashScreen = {
  /** Keeps it up until it is hidden. */
  hold: () => void preventAutoHideAsync().catch(() => {}),
  hide: () => void hideAsync().catch(() => {}),
};
