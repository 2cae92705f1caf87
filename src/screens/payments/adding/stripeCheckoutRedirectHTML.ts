import { scriptLiteral } from '@/domain/scriptLiteral';
import { buildStripePage } from '../buildStripePage';

/** A page that leads to the card provider's hosted page for a session. */
export const stripeCheckoutRedirectHTML = (
  publishableKey: string,
  sessionId: string,
  accountId: string | null,
): string =>
  buildStripePage({
    publishableKey,
    accountId,
    script: `await getStripe().redirectToCheckout({ sessionId: ${scriptLiteral(sessionId)} });`,
  });
