/**
 * Kinds of notification a rider has a preference for: about trips, or administrative.
 */
export const RiderNotificationPreference = {
  Trip: 'trip',
  Administrative: 'administrative',
} as const;
export type RiderNotificationPreference =
  (typeof RiderNotificationPreference)[keyof typeof RiderNotificationPreference];
