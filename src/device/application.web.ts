import brand from '@brand/brand.json';
import Constants from 'expo-constants';
import type { InstalledApplication } from './application.types';

const config = Constants.expoConfig;

/** What an Android phone with this build would say. */
export const installedApplication: InstalledApplication = {
  id: brand.androidPackage,
  version: config?.version ?? null,
  build: String(brand.androidVersionCode),
};

export const getManifestConfiguration = (): Record<string, unknown> | undefined => config?.extra;
