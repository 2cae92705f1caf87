/**
 * Outcomes of asking for a booking option: one estimate and two reasons for having none.
 */
export const BookingOptionResultType = {
  SuccessfulEstimate: 'successfulEstimate',
  NoDriversAvailable: 'noDriversAvailable',
  OutsideOfServiceHours: 'outsideOfServiceHours',
} as const;
export type BookingOptionResultType =
  (typeof BookingOptionResultType)[keyof typeof BookingOptionResultType];
