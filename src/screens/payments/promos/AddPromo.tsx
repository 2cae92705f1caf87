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
import { useAction } from '@/ui/state/useAction';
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

  const tellFailure = (failure: unknown) => {
    // Only the platform knows whether a code is good.
    const { status } = readFailure(failure);
    if (!status || status >= 500) return handleActionError(failure);
    handleSilently(failure);
    setError(texts.addError());
  };

  const { run: redeem } = useAction(
    async () => {
      await PromoStore.redeemPromo(code);
      await confirmAndLeave(texts.confirmation());
    },
    { onFailure: tellFailure },
  );

  return (
    <AddPromoView
      code={code}
      error={error}
      isBusy={PromoStore.loading}
      onChange={handleChange}
      onConfirm={() => void redeem()}
    />
  );
});
