/**
 * Tells whether the client is a driver's or a rider's.
 */
export const ClientType = {
  Driver: 'driver',
  Rider: 'rider',
} as const;
export type ClientType = (typeof ClientType)[keyof typeof ClientType];
