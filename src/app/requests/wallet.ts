import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { ConnectedAccountType } from '@/domain/enumerations/ConnectedAccountType';
import { WalletTransactionType } from '@/domain/enumerations/WalletTransactionType';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { WalletAutoTopUp } from '@/domain/records/WalletAutoTopUp';
import type { WalletTransaction } from '@/domain/records/WalletTransaction';
import { getReadingApi, getWritingApi } from './getApi';
import { listPaymentMethods } from './paymentMethods';
import { sendChange } from './sendChange';
import { WebViewHelper } from './WebViewHelper';

type AutoTopUpSettings = Omit<WalletAutoTopUp, 'id'>;

/** By the rider's own hand. */
export const isTopUpOf = (
  { type, amountChanged }: WalletTransaction,
  amount: string | number,
): boolean => type === WalletTransactionType.TopUp && amountChanged === amount;

/** The top-ups of a sum that riders made by themselves, each with what is in the wallet now. */
export async function listTopUps(amount: number): Promise<{ id: string; balance: number }[]> {
  const wallet = await findWallet();
  if (!wallet) return [];

  const { data } = await getReadingApi().paymentMethods.getWalletTransactions(wallet.id);
  return data
    .filter((transaction) => isTopUpOf(transaction, amount))
    .map(({ id }) => ({ id, balance: wallet.balance ?? 0 }));
}

/**
 * Sets up the automatic top-up of the rider's wallet, or changes the one it has. The platform tells
 * which, as an earlier try may have got through without an answer.
 */
export async function saveAutoTopUp(settings: AutoTopUpSettings): Promise<WalletAutoTopUp> {
  const existing = (await findWallet())?.walletAutoTopUp;
  const { walletAutoTopUp } = getWritingApi();
  return sendChange(
    () =>
      existing
        ? walletAutoTopUp.patch(existing.id, settings)
        : walletAutoTopUp.post({
            ...settings,
            userId: AuthenticatorHelper.userId,
            createdInterface: WebViewHelper.getCreatedInterface(),
          }),
    async () => {
      const saved = (await findWallet())?.walletAutoTopUp;
      const isSaved =
        saved?.paymentMethodId === settings.paymentMethodId &&
        saved.amount === settings.amount &&
        saved.triggerAmount === settings.triggerAmount;
      return isSaved ? saved : null;
    },
  );
}

/** Tells when the platform holds it no more. */
export const stopAutoTopUp = (id: string): Promise<boolean> =>
  sendChange(
    async () => {
      await getWritingApi().walletAutoTopUp.delete(id);
      return true;
    },
    async () => !(await findWallet())?.walletAutoTopUp,
  );

async function findWallet(): Promise<PaymentMethod | undefined> {
  const methods = await listPaymentMethods();
  return methods.find(
    ({ connectedAccountType }) => connectedAccountType === ConnectedAccountType.Wallet,
  );
}
