import type { ChargeStatus } from '@/domain/enumerations/ChargeStatus';

export type Charge = {
  id: string;
  status: ChargeStatus;
  paymentMethodId: string;
  amount: number;
  currency: string;
  /** The rider must confirm the payment. */
  actionRequired?: { clientSecret: string };
};
