/**
 * Events that a webhook can report, on requests, vehicles, payment methods, duties and riders.
 * Creating and updating a rider are separate events.
 */
export const WebhookType = {
  RequestStatus: 'requestStatus',
  VehicleLocation: 'vehicleLocation',
  Eta: 'eta',
  PaymentMethodCreated: 'paymentMethodCreated',
  PaymentMethodArchived: 'paymentMethodArchived',
  DutyMatchingStatus: 'dutyMatchingStatus',
  RiderCreated: 'riderCreated',
  RiderUpdated: 'riderUpdated',
} as const;
export type WebhookType = (typeof WebhookType)[keyof typeof WebhookType];
