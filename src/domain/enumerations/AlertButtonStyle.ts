/**
 * Styles a button in an alert can take.
 */
export const AlertButtonStyle = {
  Default: 'default',
  Cancel: 'cancel',
  Destructive: 'destructive',
} as const;
export type AlertButtonStyle = (typeof AlertButtonStyle)[keyof typeof AlertButtonStyle];
