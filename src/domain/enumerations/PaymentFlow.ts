/**
 * Which side handles a payment, the client or the server.
 */
export const PaymentFlow = {
  ClientHandled: 'clientHandled',
  ServerHandled: 'serverHandled',
} as const;
export type PaymentFlow = (typeof PaymentFlow)[keyof typeof PaymentFlow];
