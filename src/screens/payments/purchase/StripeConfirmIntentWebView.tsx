import { useMemo } from 'react';
import { StripePageWithEnds } from '../StripePageWithEnds';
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
  const html = useMemo(
    () => stripeConfirmIntentRedirectHTML(stripePublicKey, clientSecret, stripeAccountId),
    [stripePublicKey, clientSecret, stripeAccountId],
  );
  return (
    <StripePageWithEnds
      html={html}
      marks={StripeQueryParams}
      onSuccess={onSuccess}
      onCancel={onCancel}
    />
  );
};
