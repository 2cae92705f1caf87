/** Keys of the device's storage outside the stores' documents. */
export const DeviceStorageKey = {
  ClientId: 'client-id',
} as const;
export type DeviceStorageKey = (typeof DeviceStorageKey)[keyof typeof DeviceStorageKey];
