import { useEffect, useState } from 'react';
import { handleSilently } from '@/app/errors/handleSilently';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { RequestPaymentMethodHelper } from '@/app/payments/RequestPaymentMethodHelper';
import { findPassCharge } from '@/app/requests/farePasses';
import { st } from '@/app/texts/st';
import type { FarePassAllocation } from '@/domain/records/FarePassAllocation';

/** What a pass was paid with. Empty when it wasn't paid for through the app. */
export function usePaymentMethodText({ chargeId }: FarePassAllocation): string {
  const [text, setText] = useState(chargeId ? st.screens.viewFarePass.unknownPaymentMethod() : '');

  useEffect(() => {
    if (!chargeId) return;
    findPassCharge(chargeId)
      .then((charge) => {
        const method = PaymentMethodStore.getPaymentMethodById(charge?.paymentMethodId);
        if (method) setText(RequestPaymentMethodHelper.getPaymentMethodName(method));
      })
      .catch(handleSilently);
  }, [chargeId]);

  return text;
}
