/**
 * States of an installed app; the second key starts in lower case.
 */
export const AppInstallationStatus = {
  Installed: 'installed',
  updatePermissions: 'updatePermissions',
} as const;
export type AppInstallationStatus =
  (typeof AppInstallationStatus)[keyof typeof AppInstallationStatus];
