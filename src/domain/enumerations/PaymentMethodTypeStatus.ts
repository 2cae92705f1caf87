/**
 * State of a payment method type, apart from the `PaymentMethodStatus` of a single method.
 */
export const PaymentMethodTypeStatus = {
  Active: 'active',
  Archived: 'archived',
} as const;
export type PaymentMethodTypeStatus =
  (typeof PaymentMethodTypeStatus)[keyof typeof PaymentMethodTypeStatus];
