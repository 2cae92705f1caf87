/** The screens that show one of the rider's methods. */
export interface PaymentMethodParams {
  paymentMethodId: string;
}
