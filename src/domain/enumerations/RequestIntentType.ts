/**
 * Whether the time asked for is that of leaving or of arriving.
 */
export const RequestIntentType = {
  LeaveAt: 'leaveAt',
  ArriveBy: 'arriveBy',
} as const;
export type RequestIntentType = (typeof RequestIntentType)[keyof typeof RequestIntentType];
