/**
 * Where an event came from. `Ivr` holds `ivrInterface`, so key and value differ by more than case
 * there.
 */
export const EventSource = {
  RiderInterface: 'riderInterface',
  DriverInterface: 'driverInterface',
  AdminInterface: 'adminInterface',
  Ivr: 'ivrInterface',
  Engine: 'engine',
  VantorRiderInterface: 'vantorRiderInterface',
} as const;
export type EventSource = (typeof EventSource)[keyof typeof EventSource];
