import { checkForUpdateAsync, fetchUpdateAsync, reloadAsync, useUpdates } from 'expo-updates';

/** Updates over the air. */
export const updates = {
  check: checkForUpdateAsync,
  fetch: fetchUpdateAsync,
  /** Restarts the whole program in the downloaded update. */
  reload: reloadAsync,
};

export function useUpdateState(): { isUpdateAvailable: boolean; isUpdatePending: boolean } {
  const { isUpdateAvailable, isUpdatePending } = useUpdates();
  return { isUpdateAvailable, isUpdatePending };
}
