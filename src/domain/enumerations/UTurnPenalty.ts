/**
 * How strongly U-turns are discouraged, from not at all to high.
 */
export const UTurnPenalty = {
  None: 'none',
  Normal: 'normal',
  High: 'high',
} as const;
export type UTurnPenalty = (typeof UTurnPenalty)[keyof typeof UTurnPenalty];
