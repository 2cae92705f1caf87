import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { handleActionError } from '@/app/errors/handleActionError';
import { handleSilently } from '@/app/errors/handleSilently';
import { readFailure } from '@/app/errors/readFailure';
import type { NoParams } from '@/app/navigation/NoParams';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { PromoStore } from '@/app/payments/PromoStore';
import { st } from '@/app/texts/st';
import { useConfirmAndLeave } from '@/ui/confirmation/useConfirmAndLeave';
import { AddPromoView } from './AddPromoView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.AddPromo]: NoParams;
    }
  }
}

const texts = st.screens.addPromo;

/** Redeems a promo code. */
export const AddPromo = observer(() => {
  const [code, setCode] = useState('');
  const [error, setError] = useState<string>();
  const confirmAndLeave = useConfirmAndLeave();

  const handleChange = (typed: string) => {
    setCode(typed);
    setError(undefined);
  };

  const handleConfirm = async () => {
    try {
      await PromoStore.redeemPromo(code);
      await confirmAndLeave(texts.confirmation());
    } catch (failure) {
      // Only the platform knows whether a code is good.
      const { status } = readFailure(failure);
      if (!status || status >= 500) return handleActionError(failure);
      handleSilently(failure);
      setError(texts.addError());
    }
  };

  return (
    <AddPromoView
      code={code}
      error={error}
      isBusy={PromoStore.loading}
      onChange={handleChange}
      onConfirm={() => void handleConfirm()}
    />
  );
});
