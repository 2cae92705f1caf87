/**
 * What a slot is for: where the vehicle is, starts or ends, a stop on the way, or a driver's
 * break.
 */
export const SlotType = {
  VehicleLocation: 'vehicleLocation',
  StartLocation: 'startLocation',
  Pickup: 'pickup',
  Dropoff: 'dropoff',
  EndLocation: 'endLocation',
  RouteStop: 'routeStop',
  DriverBreak: 'driverBreak',
} as const;
export type SlotType = (typeof SlotType)[keyof typeof SlotType];
