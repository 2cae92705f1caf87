/** What may take a spot of a vehicle. */
export const VehicleOccupancySpotOptionType = {
  Rider: 'rider',
  Feature: 'feature',
} as const;
export type VehicleOccupancySpotOptionType =
  (typeof VehicleOccupancySpotOptionType)[keyof typeof VehicleOccupancySpotOptionType];
