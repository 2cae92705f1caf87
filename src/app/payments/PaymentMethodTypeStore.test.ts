import { PaymentProviderType } from '@/domain/enumerations/PaymentProviderType';
import type { PaymentMethodType } from '@/domain/records/PaymentMethodType';
import { shareStandIn } from '../../../test/standIn';
import { getStripeSettings } from './getStripeSettings';
import { PaymentMethodTypeStore } from './PaymentMethodTypeStore';
import { RequestPaymentMethodHelper } from './RequestPaymentMethodHelper';

const platform = shareStandIn();

test('knows the organisation’s ways to pay, and keeps them when a refresh fails', async () => {
  await platform.signIn();
  await PaymentMethodTypeStore.fetchPaymentMethodTypes();
  const known = PaymentMethodTypeStore.paymentMethodTypes;
  expect(PaymentMethodTypeStore.defaultPaymentMethodType?.paymentProvider).toBeNull();
  expect(PaymentMethodTypeStore.ticketPaymentMethodType?.configType).toBe('ticket');
  expect(PaymentMethodTypeStore.walletPaymentMethodType?.paymentProvider?.type).toBe('wallet');

  await platform.control('POST', 'faults', { path: '*', effect: { refuse: true } });
  await PaymentMethodTypeStore.fetchPaymentMethodTypes();
  expect(PaymentMethodTypeStore.paymentMethodTypes).toBe(known);
  expect(PaymentMethodTypeStore.isLoading).toBe(false);
});

const type = (id: string, provider: PaymentProviderType | null) =>
  ({ id, paymentProvider: provider && { type: provider } }) as PaymentMethodType;

test('tells the providers of each type, of two types twice', () => {
  const { Stripe, Wallet } = PaymentProviderType;
  PaymentMethodTypeStore.paymentMethodTypes = [
    type('card', Stripe),
    type('cash', null),
    type('sepa', Stripe),
    type('wallet', Wallet),
    // Not every platform names what there isn't.
    { id: 'pass' } as PaymentMethodType,
  ];
  expect(PaymentMethodTypeStore.getAllPaymentProvidersType()).toEqual([Stripe, Stripe, Wallet]);
  expect(PaymentMethodTypeStore.getAllPaymentProvidersByType([Wallet])).toHaveLength(1);
  expect(PaymentMethodTypeStore.getAllPaymentProvidersByType([])).toHaveLength(0);
});

test.each([
  { accepted: undefined, isRequired: false },
  { accepted: [], isRequired: true },
  { accepted: ['card', 'cash'], isRequired: false },
  { accepted: ['card', 'pass'], isRequired: false },
  { accepted: ['card', 'wallet'], isRequired: true },
  { accepted: ['not known yet'], isRequired: true },
])('a service that takes $accepted requires a method: $isRequired', ({ accepted, isRequired }) => {
  const service = { serviceEnabledPaymentMethodTypes: accepted };
  expect(RequestPaymentMethodHelper.isPaymentMethodRequiredForService(service)).toBe(isRequired);
});

const incomplete = {
  connectionType: 'connect',
  yarvoPublishableApiKey: 'platform key',
  yarvoClientId: 'client',
  customerAccountId: 'account',
  publishableApiKey: 'own key',
} as const;
const connected = { ...incomplete, mode: 'test' } as const;

test.each([
  { configuration: null, publishableKey: null, accountId: null },
  { configuration: connected, publishableKey: 'platform key', accountId: 'account' },
  { configuration: incomplete, publishableKey: 'own key', accountId: null },
])('the card provider starts with $publishableKey for $accountId', (row) => {
  const { configuration, ...settings } = row;
  expect(getStripeSettings(configuration)).toEqual(settings);
});
