export type WalletAutoTopUp = {
  id: string;
  /** The method that pays. */
  paymentMethodId: string;
  amount: number;
  /** A balance below this one sets the top-up off. */
  triggerAmount: number;
  hasRiderAgreed: boolean;
};
