/** Ride options that no service of the organisation offers, under their ids. */
export const ExternalRideOptions = {
  Lyft: 'Lyft',
} as const;
export type ExternalRideOptions = (typeof ExternalRideOptions)[keyof typeof ExternalRideOptions];
