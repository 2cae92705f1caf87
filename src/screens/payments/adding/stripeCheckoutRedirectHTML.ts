import { st } from '@/app/texts/st';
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
    // Without a connection the provider's script doesn't load, and the page would stay empty.
    script: `try {
      const result = await getStripe().redirectToCheckout({ sessionId: ${scriptLiteral(sessionId)} });
      if (result?.error) throw result.error;
    } catch {
      document.getElementById('error-message').textContent = ${scriptLiteral(st.errors.errorOccurred())};
    }`,
  });
