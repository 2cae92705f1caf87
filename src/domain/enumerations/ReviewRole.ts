/**
 * Role in a review, which is either the rider's or the driver's.
 */
export const ReviewRole = {
  Rider: 'rider',
  Driver: 'driver',
} as const;
export type ReviewRole = (typeof ReviewRole)[keyof typeof ReviewRole];
