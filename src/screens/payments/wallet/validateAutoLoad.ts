import { st } from '@/app/texts/st';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';

export interface AutoLoadErrors {
  trigger?: string;
  topup?: string;
  agree?: string;
  paymentMethod?: string;
}

const texts = st.screens.setupAutoLoad;

export function validateAutoLoad(
  topUpAmount: number,
  triggerAmount: number,
  hasRiderAgreed: boolean,
  paymentMethodId: string | null,
  minTopUp: number | undefined,
  maxBalance: number | undefined,
  currency: string,
): AutoLoadErrors {
  const errors: AutoLoadErrors = {};
  const belowMin = (min: number) => texts.belowMin({ min: CurrencyHelper.format(min, currency) });
  const aboveMax = (max: number) => texts.aboveMax({ max: CurrencyHelper.format(max, currency) });

  if (triggerAmount < 1) errors.trigger = belowMin(1);
  else if (maxBalance && triggerAmount >= maxBalance) errors.trigger = aboveMax(maxBalance);

  const min = Math.max(1, minTopUp ?? 0);
  if (topUpAmount < min) errors.topup = belowMin(min);
  else if (maxBalance && topUpAmount + triggerAmount > maxBalance) {
    errors.topup = aboveMax(maxBalance - triggerAmount);
  }

  if (!hasRiderAgreed) errors.agree = texts.mustAgree();
  if (!paymentMethodId) errors.paymentMethod = texts.fieldRequired();
  return errors;
}
