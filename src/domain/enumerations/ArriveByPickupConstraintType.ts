/**
 * Two ways to limit the pickup of an arrive-by request.
 */
export const ArriveByPickupConstraintType = {
  Window: 'window',
  Detour: 'detour',
} as const;
export type ArriveByPickupConstraintType =
  (typeof ArriveByPickupConstraintType)[keyof typeof ArriveByPickupConstraintType];
