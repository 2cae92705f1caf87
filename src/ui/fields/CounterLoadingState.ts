/** Which step of a counter runs, as bits. */
export const CounterLoadingState = {
  None: 0,
  Decrement: 1,
  Increment: 2,
  Change: 3,
} as const;
export type CounterLoadingState = (typeof CounterLoadingState)[keyof typeof CounterLoadingState];
