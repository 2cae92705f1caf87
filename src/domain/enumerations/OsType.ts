/**
 * System a client runs on: the two of `DeviceOS`, and the web.
 */
export const OsType = {
  Android: 'android',
  iOS: 'ios',
  Web: 'web',
} as const;
export type OsType = (typeof OsType)[keyof typeof OsType];
