/**
 * Tells the rider's app from the driver's.
 */
export const AppType = {
  Rider: 'rider',
  Driver: 'driver',
} as const;
export type AppType = (typeof AppType)[keyof typeof AppType];
