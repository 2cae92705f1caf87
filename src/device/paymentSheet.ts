import {
  initPaymentSheet,
  initStripe,
  presentPaymentSheet,
  resetPaymentSheetCustomer,
} from '@stripe/stripe-react-native';
import type { PaymentSheet } from './paymentSheet.types';

export const paymentSheet: PaymentSheet = {
  start: ({ publishableKey, accountId, returnAddress }) =>
    initStripe({
      publishableKey,
      stripeAccountId: accountId ?? undefined,
      urlScheme: returnAddress,
    }),
  prepare: async (setup) => {
    const { error } = await initPaymentSheet({
      customFlow: false,
      merchantDisplayName: setup.merchantName,
      customerId: setup.customerId,
      setupIntentClientSecret: setup.clientSecret,
      allowsDelayedPaymentMethods: setup.allowsDelayedMethods,
      appearance: { colors: { primary: setup.primaryColor } },
    });
    return error;
  },
  present: async () => (await presentPaymentSheet()).error,
  resetCustomer: async () => {
    await resetPaymentSheetCustomer();
  },
};
