import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { PaymentMethodType } from '@/domain/records/PaymentMethodType';
import type { Rider } from '@/domain/records/Rider';
import { PaymentMethodStore } from './PaymentMethodStore';
import { PaymentMethodTypeStore } from './PaymentMethodTypeStore';
import { RequestPaymentMethodHelper } from './RequestPaymentMethodHelper';

const provider = { paymentProvider: {}, configType: 'none', description: 'not shown' };
const own = { paymentProvider: null, configType: 'none', description: '' };
const types = [
  { ...provider, id: 'cards', name: 'Cards' },
  { ...provider, id: 'purse', name: 'Travel wallet' },
  { ...provider, id: 'unused', name: 'Nobody has one' },
  { ...own, id: 'cash', name: 'Cash', isDefault: true, description: 'Pay the driver' },
  { ...own, id: 'ticket', name: 'Ticket', configType: 'ticket' },
  { ...own, id: 'pass', name: 'École', purchaseButtonEnabled: true },
];
const card = { connectedAccountType: 'stripe', paymentMethodTypeId: 'cards' };
const methods = [
  { ...card, id: 'visa', brand: 'visa', last4Digits: '4242' },
  { ...card, id: 'amex', brand: 'amex', last4Digits: '0005' },
  { id: 'wallet', connectedAccountType: 'wallet', brand: 'wallet', paymentMethodTypeId: 'purse' },
];

beforeAll(() => {
  PaymentMethodTypeStore.paymentMethodTypes = types as unknown as PaymentMethodType[];
  for (const method of methods) PaymentMethodStore.create(method as PaymentMethod);
  AuthenticatorHelper.rider = { defaultPaymentMethodId: 'visa' } as Rider;
});

const describeOption = ({ name, description, icon }: Record<string, unknown>) =>
  [name, description, icon].filter(Boolean).join(', ');

test.each([
  {
    accepted: undefined,
    options: [
      'American Express • 0005, credit-card',
      'Cash, Pay the driver, coins',
      'École, car-bus',
      'Ticket, ticket',
      'Travel wallet, credit-card',
      'Visa • 4242, Default, credit-card',
    ],
  },
  { accepted: ['ticket', 'gone', 'unused'], options: ['Ticket, ticket'] },
  { accepted: [], options: [] },
])('a service that takes $accepted offers $options', ({ accepted, options }) => {
  const service = { serviceEnabledPaymentMethodTypes: accepted };
  const offered = RequestPaymentMethodHelper.getPaymentMethodOptions(service);
  expect(offered.map((option) => describeOption({ ...option }))).toEqual(options);
});

test.each([
  { method: { ...card, brand: 'a new brand' }, name: 'Credit Card' },
  { method: { connectedAccountType: 'wallet', brand: 'wallet' }, name: 'Wallet' },
  { method: { ...card, brand: 'vemmo' }, name: 'Vemmo' },
])('$method is called $name', ({ method, name }) => {
  expect(RequestPaymentMethodHelper.getPaymentMethodName(method as PaymentMethod)).toBe(name);
});

test.each([
  { id: 'visa', accepted: ['cards'], isEnabled: true },
  { id: 'visa', accepted: ['purse'], isEnabled: false },
  { id: 'visa', accepted: undefined, isEnabled: false },
  { id: 'gone', accepted: ['cards'], isEnabled: false },
])('$id may pay where $accepted is taken: $isEnabled', ({ id, accepted, isEnabled }) => {
  const service = { serviceEnabledPaymentMethodTypes: accepted };
  const { isPaymentMethodEnabledForService } = RequestPaymentMethodHelper;
  expect(isPaymentMethodEnabledForService(id, service)).toBe(isEnabled);
});
