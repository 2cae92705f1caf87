/**
 * Who is at fault for a cancelled request, with a value for nobody.
 */
export const RequestCancellationFault = {
  DriverFault: 'driverFault',
  RiderFault: 'riderFault',
  NoFault: 'noFault',
} as const;
export type RequestCancellationFault =
  (typeof RequestCancellationFault)[keyof typeof RequestCancellationFault];
