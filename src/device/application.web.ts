import Constants from 'expo-constants';
import type { InstalledApplication } from './application.types';

const config = Constants.expoConfig;

/** What an Android phone with this build would say. */
export const installedApplication: InstalledApplication = {
  id: config?.android?.package ?? null,
  version: config?.version ?? null,
  build: config?.android?.versionCode?.toString() ?? null,
};

export const getManifestConfiguration = (): Record<string, unknown> | undefined => config?.extra;
