/**
 * Operating system of a mobile device; `OsType` has the web as well.
 */
export const DeviceOS = {
  iOS: 'ios',
  Android: 'android',
} as const;
export type DeviceOS = (typeof DeviceOS)[keyof typeof DeviceOS];
