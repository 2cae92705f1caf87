/**
 * Where something was created; the values add 'Interface' to the key, as in 'riderWebInterface'.
 */
export const CreatedInterface = {
  Admin: 'adminInterface',
  Rider: 'riderInterface',
  RiderWeb: 'riderWebInterface',
  Driver: 'driverInterface',
  Ivr: 'ivrInterface',
} as const;
export type CreatedInterface = (typeof CreatedInterface)[keyof typeof CreatedInterface];
