/**
 * Who cancelled a request, the engine included; this says nothing about fault.
 */
export const RequestCancelledBy = {
  Driver: 'driver',
  Rider: 'rider',
  Admin: 'admin',
  ExternalDispatcher: 'externalDispatcher',
  Engine: 'engine',
} as const;
export type RequestCancelledBy = (typeof RequestCancelledBy)[keyof typeof RequestCancelledBy];
