/**
 * Kind of configuration a payment method type has: a ticket's, or none.
 */
export const PaymentMethodTypeConfigType = {
  None: 'none',
  Ticket: 'ticket',
} as const;
export type PaymentMethodTypeConfigType =
  (typeof PaymentMethodTypeConfigType)[keyof typeof PaymentMethodTypeConfigType];
