/**
 * Whether walking directions are a straight line or follow a route.
 */
export const WalkingDirectionsStrategy = {
  StraightLine: 'straightLine',
  RouteBased: 'routeBased',
} as const;
export type WalkingDirectionsStrategy =
  (typeof WalkingDirectionsStrategy)[keyof typeof WalkingDirectionsStrategy];
