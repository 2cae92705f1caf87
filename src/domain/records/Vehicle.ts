import type { Point } from './Geometry';

export type Vehicle = {
  id: string;
  color: string;
  make: string;
  model: string;
  licensePlate: string;
};

/** The bearing is in degrees clockwise from north. */
export type VehicleLocation = { location: Point; bearing: number };
