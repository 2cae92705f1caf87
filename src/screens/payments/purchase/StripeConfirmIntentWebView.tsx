import { useMemo, useState } from 'react';
import { StripePage } from '@/device/StripePage';
import { stripeConfirmIntentRedirectHTML } from './stripeConfirmIntentRedirectHTML';
import { StripeQueryParams } from './StripeQueryParams';

interface Props {
  stripePublicKey: string;
  clientSecret: string;
  stripeAccountId?: string | null;
  onSuccess: () => void;
  onCancel: () => void;
}

/** Shows what the rider's bank asks, until it is answered. */
export const StripeConfirmIntentWebView = (props: Props) => {
  const { stripePublicKey, clientSecret, stripeAccountId, onSuccess, onCancel } = props;
  const [isOver, setOver] = useState(false);
  const html = useMemo(
    () => stripeConfirmIntentRedirectHTML(stripePublicKey, clientSecret, stripeAccountId),
    [stripePublicKey, clientSecret, stripeAccountId],
  );

  const handleAddress = (address: string) => {
    const isSuccess = address.includes(StripeQueryParams.Success);
    if (!isSuccess && !address.includes(StripeQueryParams.Cancel)) return;

    setOver(true);
    if (isSuccess) onSuccess();
    else onCancel();
  };

  return isOver ? null : <StripePage html={html} onAddress={handleAddress} />;
};
