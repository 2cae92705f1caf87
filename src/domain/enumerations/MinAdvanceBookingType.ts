/**
 * How the least notice for a booking is set, `None` meaning no such rule.
 */
export const MinAdvanceBookingType = {
  None: 'none',
  FixedOffset: 'fixedOffset',
  TimeOfDay: 'timeOfDay',
} as const;
export type MinAdvanceBookingType =
  (typeof MinAdvanceBookingType)[keyof typeof MinAdvanceBookingType];
