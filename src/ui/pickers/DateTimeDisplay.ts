export const DateTimeDisplay = {
  Spinner: 'spinner',
  Calendar: 'calendar',
  Default: 'default',
} as const;
export type DateTimeDisplay = (typeof DateTimeDisplay)[keyof typeof DateTimeDisplay];
