/**
 * Classes of vehicle; `VehicleClassMaxWeight` uses the same keys for their weights.
 */
export const VehicleClass = {
  Car: 'car',
  Bus: 'bus',
} as const;
export type VehicleClass = (typeof VehicleClass)[keyof typeof VehicleClass];
