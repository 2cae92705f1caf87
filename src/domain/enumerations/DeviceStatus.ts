/**
 * A device is active or inactive; there is no archived state here.
 */
export const DeviceStatus = {
  Active: 'active',
  Inactive: 'inactive',
} as const;
export type DeviceStatus = (typeof DeviceStatus)[keyof typeof DeviceStatus];
