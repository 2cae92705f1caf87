import { type ReactElement, useMemo } from 'react';
import { StripePageWithEnds } from '../StripePageWithEnds';
import { stripeCheckoutRedirectHTML } from './stripeCheckoutRedirectHTML';

interface Props {
  stripePublicKey: string;
  checkoutSessionInput: { sessionId: string };
  options: { stripeAccount: string | null };
  onSuccess: () => unknown;
  onCancel: () => unknown;
  /** What to show once the checkout has ended. */
  renderOnComplete: () => ReactElement;
}

/** As in the addresses with which the session was created. */
const MARKS = { Success: 'sc_checkout=success', Cancel: 'sc_checkout=cancel' } as const;

/** The card provider's hosted page for a session. */
export const StripeCheckout = ({
  stripePublicKey,
  checkoutSessionInput: { sessionId },
  options: { stripeAccount },
  ...ends
}: Props) => {
  const html = useMemo(
    () => stripeCheckoutRedirectHTML(stripePublicKey, sessionId, stripeAccount),
    [stripePublicKey, sessionId, stripeAccount],
  );
  return <StripePageWithEnds html={html} marks={MARKS} {...ends} />;
};
