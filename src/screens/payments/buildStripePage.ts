import { getStripeScript } from '@/device/getStripeScript';
import { scriptLiteral } from '@/domain/scriptLiteral';

interface Settings {
  publishableKey: string;
  /** The organisation's account, where it is connected to the platform's. */
  accountId?: string | null;
  /** Runs once the page has loaded. `getStripe()` makes the card provider's client. */
  script: string;
}

/** A page on which the card provider takes over. */
export function buildStripePage({ publishableKey, accountId, script }: Settings): string {
  const options = accountId ? `, { stripeAccount: ${scriptLiteral(accountId)} }` : '';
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
<div id="error-message" style="margin: 50px; font: 16px sans-serif; text-align: center"></div>
<script>
  const getStripe = () => Stripe(${scriptLiteral(publishableKey)}${options});
  window.onload = async () => {
    ${script}
  };
</script>
</body>
</html>`;
}
