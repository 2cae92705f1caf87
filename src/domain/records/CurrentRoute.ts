import type { Point } from './Geometry';

/** The way that the vehicle takes to the rider and on to the drop-off. */
export type CurrentRoute = {
  /** Encoded lines. The first goes missing after the pickup. */
  polylines: { routeToPickup?: string; routeToDropoff?: string };
  /** Other riders' stops on the way. */
  stopovers: { location: Point }[];
};
