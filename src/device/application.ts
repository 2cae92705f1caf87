import * as Application from 'expo-application';
import Constants from 'expo-constants';
import type { InstalledApplication } from './application.types';

export const installedApplication: InstalledApplication = {
  id: Application.applicationId,
  version: Application.nativeApplicationVersion,
  build: Application.nativeBuildVersion,
};

/** The settings that the running code's manifest carries; an update over the air may bring others. */
export const getManifestConfiguration = (): Record<string, unknown> | undefined =>
  Constants.expoConfig?.extra;
