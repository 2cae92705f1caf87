import { useEffect } from 'react';
import { handleSilently } from '@/app/errors/handleSilently';
import { OS } from '@/device/os';
import { splashScreen } from '@/device/splashScreen';
import { updates, useUpdateState } from '@/device/updates';
import { OsType } from '@/domain/enumerations/OsType';

/**
 * Fetches an update over the air. It runs at once only while the first screen loads: later it would take from
 * riders what they are at, and the next start runs it by itself.
 */
export function useUpdates(isLoading: boolean): void {
  const { isUpdateAvailable, isUpdatePending } = useUpdateState();
  const isDue = isLoading && isUpdatePending;
  const isAwaited = isLoading && (isUpdateAvailable || isUpdatePending);

  useEffect(() => {
    if (OS !== OsType.Web) updates.check().catch(handleSilently);
  }, []);

  useEffect(() => {
    if (isDue) updates.reload().catch(releaseSplash);
  }, [isDue]);

  useEffect(() => {
    if (isUpdateAvailable) updates.fetch().catch(releaseSplash);
  }, [isUpdateAvailable]);

  useEffect(() => {
    if (!isAwaited) splashScreen.hide();
  }, [isAwaited]);
}

/** The rider goes on with the version that runs. */
const releaseSplash = (error: unknown) => {
  handleSilently(error);
  splashScreen.hide();
};
