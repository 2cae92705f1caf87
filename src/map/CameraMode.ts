export const CameraMode = {
  Follow: 'follow',
  /** Keeps the part of the route in view that matters now. */
  FollowRoute: 'followRoute',
  /** Stays where it was put. */
  Idle: 'idle',
} as const;
export type CameraMode = (typeof CameraMode)[keyof typeof CameraMode];
