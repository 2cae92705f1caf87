import { expoModule, type Facility } from './Engine';
import { asyncFunction, maybe, NativeError, object } from './native';

const NOTHING = {
  ...{ isStartupProcedureRunning: false, isUpdateAvailable: false, isUpdatePending: false },
  ...{ isChecking: false, isDownloading: false, isRestarting: false },
  ...{ restartCount: 0, sequenceNumber: 0, downloadProgress: 0 },
};

/** `expo-updates`. */
export const updates: Facility = (phone, engine) => {
  let context = NOTHING;
  const tell = (changes: Partial<typeof NOTHING>) => {
    context = { ...context, ...changes, sequenceNumber: context.sequenceNumber + 1 };
    engine.emitFrom(ExpoUpdates, 'Expo.nativeUpdatesStateChangeEvent', { context });
  };
  const ExpoUpdates = expoModule({
    isEnabled: phone.update !== null,
    isEmbeddedLaunch: phone.update !== null,
    initialContext: NOTHING,
    checkForUpdateAsync: asyncFunction([], async () => {
      if (!phone.update) {
        throw new NativeError('ERR_UPDATES_DISABLED', 'expo-updates is not enabled.');
      }
      await phone.update;
      tell({ isUpdateAvailable: true });
      return { isAvailable: true, isRollBackToEmbedded: false, manifestString: '{}' };
    }),
    fetchUpdateAsync: asyncFunction([], () => {
      tell({ isUpdatePending: true });
      return { isNew: true, isRollBackToEmbedded: false, manifestString: '{}' };
    }),
    // The app begins anew, whatever the rider was at.
    reload: asyncFunction([maybe(object)], () => {
      phone.update = null;
      phone.openApp();
    }),
  });
  return { ExpoUpdates };
};
