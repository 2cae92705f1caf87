/** Each weight leads back to the name of its class. */
export const VehicleClassMaxWeight = {
  Car: 2.5,
  Bus: 5,
  2.5: 'Car',
  5: 'Bus',
} as const;
export type VehicleClassMaxWeight = (typeof VehicleClassMaxWeight)['Car' | 'Bus'];
