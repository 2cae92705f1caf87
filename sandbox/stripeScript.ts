/*
 * Serves a browser script that defines `Stripe` and leads its calls to pages under /outside/ on
 * the script's own origin. That origin is read while the script first runs, since
 * `document.currentScript` is null in later callbacks. A checkout leaves the page, while a card
 * payment opens a frame and waits for a message with `navigatesTo`; other messages are ignored. A
 * refusal resolves the promise with an `error` object instead of rejecting it.
 */
import { Reply } from './frame/Reply';

/**
 * Stands in for the card provider's script. Inside a frame it also tells the page around it where the
 * page leads, as `outsidePage` does.
 */
const script = `
const host = new URL(document.currentScript.src).origin;
const pageFor = (name, key, value) =>
  host + '/outside/' + name + '?' + key + '=' + encodeURIComponent(value);

if (parent !== window) {
  navigation.addEventListener('navigate', ({ destination }) =>
    parent.postMessage({ navigatesTo: destination.url }, '*'));
}

globalThis.Stripe = () => ({
  async redirectToCheckout({ sessionId }) {
    location.assign(pageFor('checkout', 'sessionId', sessionId));
  },
  // The bank's question lies over the page until it is answered.
  confirmCardPayment: (clientSecret) =>
    new Promise((resolve) => {
      const bank = document.createElement('iframe');
      bank.title = 'Your bank';
      bank.style.cssText = 'position:fixed;inset:0;width:100%;height:100%;border:0;background:white';
      bank.src = pageFor('confirm', 'clientSecret', clientSecret);
      addEventListener('message', ({ data }) => {
        if (!data.navigatesTo) return;
        const isConfirmed = data.navigatesTo.includes('stripe_confirm=success');
        resolve(isConfirmed ? { paymentIntent: {} } : { error: { message: 'Refused' } });
      });
      document.body.append(bank);
    }),
});
`;

export const stripeScript = new Reply(200, { 'Content-Type': 'text/javascript' }, script);
