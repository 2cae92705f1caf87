import type { WalletTransactionType } from '@/domain/enumerations/WalletTransactionType';

export type WalletTransaction = {
  id: string;
  type: WalletTransactionType;
  /** Below 0 when the wallet has paid for something. */
  amountChanged: number;
  createdAt: number;
  tripRequestedPickupTs: number | null;
};
