/**
 * Which end of a ride a zone applies to, `Any` covering both.
 */
export const ZoneDirection = {
  Any: 'any',
  Pickup: 'pickup',
  Dropoff: 'dropoff',
} as const;
export type ZoneDirection = (typeof ZoneDirection)[keyof typeof ZoneDirection];
