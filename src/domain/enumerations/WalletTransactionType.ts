/**
 * Movements of a wallet; an automatic top-up is told apart from an ordinary one.
 */
export const WalletTransactionType = {
  TopUp: 'topUp',
  AutoTopUp: 'autoTopUp',
  Refund: 'refund',
  Spend: 'spend',
} as const;
export type WalletTransactionType =
  (typeof WalletTransactionType)[keyof typeof WalletTransactionType];
