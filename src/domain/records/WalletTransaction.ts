import type { WalletTransactionType } from '@/domain/enumerations/WalletTransactionType';

export type WalletTransaction = {
  id: string;
  type: WalletTransactionType;
  /** Signed. */
  amountChanged: number;
  createdAt: number;
  tripRequestedPickupTs: number | null;
};
