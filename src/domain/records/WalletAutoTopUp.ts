export type WalletAutoTopUp = {
  id: string;
  /** The method that pays. */
  paymentMethodId: string;
  amount: number;
  /** The balance at which a top-up is made. */
  triggerAmount: number;
  hasRiderAgreed: boolean;
};
