import type { AndroidPhone } from './AndroidPhone';
import { ask } from './dialogs';
import type { Facility } from './Engine';
import { maybe, method, NativeError, object, promise, record, type Take, text } from './native';

const SHEET = 'Payment sheet';

/** The stand-in plays the card provider, too. */
export const callProvider = (phone: AndroidPhone, call: string): Promise<unknown> =>
  fetch(`${phone.configuration.extra.API_HOST}/outside/${call}`, { method: 'POST' });

/** `@stripe/stripe-react-native`: its sheet, on which riders add a card. */
export const payments: Facility = (phone) => {
  let clientSecret: string;
  return {
    StripeSdk: {
      getConstants: method([], () => ({})),
      initialise: promise([keys], () => null),
      initPaymentSheet: promise([settings], ({ setupIntentClientSecret }) => {
        clientSecret = setupIntentClientSecret;
        return {};
      }),
      presentPaymentSheet: promise([object], async () => {
        phone.cover(SHEET);
        const answer = await ask(phone, { title: SHEET }, (button) => button === 'Add');
        if (answer) await callProvider(phone, `setup?clientSecret=${clientSecret}`);
        // The app learns how it went before it is in front again.
        setTimeout(() => phone.cover(null));
        const message = 'The payment flow has been canceled';
        return answer ? {} : { error: { code: 'Canceled', message, localizedMessage: message } };
      }),
      resetPaymentSheetCustomer: promise([], () => null),
    },
    OnrampSdk: null,
  };
};

const keys = record({ publishableKey: text, stripeAccountId: maybe(text) });

const color: Take<string> = (value, engine) => {
  const taken = text(value, engine);
  if (/^#([\da-f]{6}|[\da-f]{8})$/i.test(taken)) return taken;
  throw new NativeError('Failed', `${taken} in place of a colour such as #0062ff`);
};

const settings = record({
  merchantDisplayName: text,
  setupIntentClientSecret: text,
  appearance: record({ colors: record({ primary: color }) }),
});
