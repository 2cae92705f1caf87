/** How much of the window's height the panel takes. */
export const ConfirmationModalViewMode = {
  FULL: 'full',
  HALF: 'half',
} as const;
export type ConfirmationModalViewMode =
  (typeof ConfirmationModalViewMode)[keyof typeof ConfirmationModalViewMode];
