import { RIDER_WEB_HOST } from '@/domain/hosts';
import { scriptLiteral } from '@/domain/scriptLiteral';
import { buildStripePage } from '../buildStripePage';
import { StripeQueryParams } from './StripeQueryParams';

/** A page that asks the card provider to confirm a payment, and ends on an address that tells how it went. */
export function stripeConfirmIntentRedirectHTML(
  stripePublicKey: string,
  clientSecret: string,
  stripeAccountId?: string | null,
): string {
  const success = `${RIDER_WEB_HOST}/success?${StripeQueryParams.Success}`;
  const cancel = `${RIDER_WEB_HOST}/cancel?${StripeQueryParams.Cancel}`;
  return buildStripePage({
    publishableKey: stripePublicKey,
    accountId: stripeAccountId,
    script: `let isConfirmed = false;
    try {
      const { error } = await getStripe().confirmCardPayment(${scriptLiteral(clientSecret)});
      isConfirmed = !error;
    } catch {}
    window.location.href = isConfirmed ? ${scriptLiteral(success)} : ${scriptLiteral(cancel)};`,
  });
}
