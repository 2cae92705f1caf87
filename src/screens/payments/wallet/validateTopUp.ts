import { st } from '@/app/texts/st';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import type { WalletSettings } from '@/domain/records/PaymentMethodType';

export interface TopUpErrors {
  topUp?: string;
  paymentMethod?: string;
}

interface TopUp extends Pick<WalletSettings, 'minTopUp' | 'maxBalance'> {
  amount: number;
  /** What is in the wallet before. */
  balance: number;
  paymentMethodId: string | null;
  currency: string;
}

const texts = st.screens.addBalance;

export function validateTopUp({
  amount,
  balance,
  paymentMethodId,
  minTopUp = 0,
  maxBalance = 0,
  currency,
}: TopUp): TopUpErrors {
  const errors: TopUpErrors = {};
  const min = Math.max(1, minTopUp);
  if (amount < min) {
    errors.topUp = texts.belowMin({ min: CurrencyHelper.format(min, currency) });
  } else if (maxBalance && balance + amount > maxBalance) {
    errors.topUp = texts.aboveMax({ max: CurrencyHelper.format(maxBalance - balance, currency) });
  }
  if (!paymentMethodId) errors.paymentMethod = texts.fieldRequired();
  return errors;
}
