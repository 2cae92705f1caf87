import { getStripeScript } from '@/device/getStripeScript';
import { RIDER_WEB_HOST } from '@/domain/hosts';
import { scriptLiteral } from '@/domain/scriptLiteral';
import { StripeQueryParams } from './StripeQueryParams';

/** A page that asks the card provider to confirm a payment, and ends on an address that tells how it went. */
export function stripeConfirmIntentRedirectHTML(
  stripePublicKey: string,
  clientSecret: string,
  stripeAccountId?: string | null,
): string {
  const options = stripeAccountId ? `, { stripeAccount: ${scriptLiteral(stripeAccountId)} }` : '';
  const success = `${RIDER_WEB_HOST}/success?${StripeQueryParams.Success}`;
  const cancel = `${RIDER_WEB_HOST}/cancel?${StripeQueryParams.Cancel}`;
  return `<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Payments</title>
<script src="${getStripeScript()}"></script>
</head>
<body>
<h1></h1>
<div id="error-message"></div>
<script>
  window.onload = async () => {
    let isConfirmed = false;
    try {
      const stripe = Stripe(${scriptLiteral(stripePublicKey)}${options});
      const { error } = await stripe.confirmCardPayment(${scriptLiteral(clientSecret)});
      isConfirmed = !error;
    } catch {}
    window.location.href = isConfirmed ? ${scriptLiteral(success)} : ${scriptLiteral(cancel)};
  };
</script>
</body>
</html>`;
}
