import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { LegacyApiClient } from '@/app/requests/LegacyApiClient';
import { getStripeSetupIntent } from '@/app/requests/riderRecords';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { paymentSheet } from '@/device/paymentSheet';
import type { Organization } from '@/domain/records/Organization';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { PaymentMethodType } from '@/domain/records/PaymentMethodType';
import { useMobileStripePayment } from './useMobileStripePayment';

jest.mock('@/device/paymentSheet', () => ({
  paymentSheet: {
    start: jest.fn(async () => {}),
    prepare: jest.fn(async () => undefined),
    present: jest.fn(async () => undefined),
    resetCustomer: jest.fn(async () => {}),
  },
}));
jest.mock('@/app/requests/riderRecords', () => ({ getStripeSetupIntent: jest.fn() }));

const sheet = jest.mocked(paymentSheet);
const getIntent = jest.mocked(getStripeSetupIntent);
const tell = jest.spyOn(AlertHelper, 'alert').mockReturnValue();
const onSuccess = jest.fn();

function open(clientSafe: object) {
  const provider = { type: 'stripe', config: { clientSafe } };
  PaymentMethodTypeStore.paymentMethodTypes = [{ paymentProvider: provider } as PaymentMethodType];
  return renderHook(() => useMobileStripePayment({ onSuccess })).result;
}

const older = { id: 'older', connectedAccountType: 'stripe', createdAt: 1 };
const newest = { id: 'newest card', connectedAccountType: 'stripe', createdAt: 3 };
const wallet = { id: 'wallet', connectedAccountType: 'wallet', createdAt: 4 };
const pageOf = (...data: object[]) => ({
  status: 200,
  text: '',
  body: { data, total: data.length },
});

beforeEach(() => {
  jest.clearAllMocks();
  PaymentMethodStore.clear();
  getIntent.mockResolvedValue({ clientSecret: 'secret' });
  AuthenticatorHelper.organization = {
    featureFlags: ['riderStripePaymentSDK'],
  } as unknown as Organization;
  AuthenticatorHelper.setUserId('rider');
  AuthenticatorHelper.setUserOrgToken('token');
});

test.each([
  { enabledMethods: undefined, asked: ['card'], allowsDelayedMethods: false },
  { enabledMethods: [], asked: ['card'], allowsDelayedMethods: false },
  {
    enabledMethods: ['card', 'sepaDebit'],
    asked: ['card', 'sepaDebit'],
    allowsDelayedMethods: true,
  },
])(
  'with $enabledMethods the sheet takes $asked',
  async ({ enabledMethods, asked, ...expected }) => {
    const result = open({ publishableApiKey: 'key', enabledMethods });
    jest.spyOn(LegacyApiClient, 'get').mockResolvedValue(pageOf(older, newest, wallet));
    await act(() => result.current.openPaymentSheet());
    expect(getIntent).toHaveBeenCalledWith(asked);
    expect(sheet.prepare).toHaveBeenCalledWith(
      expect.objectContaining({ customerId: 'rider', clientSecret: 'secret', ...expected }),
    );
    expect(onSuccess).toHaveBeenCalledWith('newest card');
  },
);

test('a card of which the platform hears late is waited for, and no other is taken for it', async () => {
  const result = open({ publishableApiKey: 'key' });
  PaymentMethodStore.paymentMethods = [older as PaymentMethod];
  const get = jest.spyOn(LegacyApiClient, 'get').mockResolvedValue(pageOf(older));
  get.mockResolvedValueOnce(pageOf(older)).mockResolvedValueOnce(pageOf(older, newest));
  await act(() => result.current.openPaymentSheet());
  expect(onSuccess.mock.calls).toEqual([['newest card']]);

  await act(() => result.current.openPaymentSheet());
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(tell).toHaveBeenCalledWith('Payment Method Added', expect.anything(), expect.anything(), {
    cancelable: false,
  });
});

test.each([
  { clientSafe: {}, because: 'there is no key' },
  {
    clientSafe: { publishableApiKey: 'key' },
    intent: { clientSecret: '' },
    because: 'there is no secret',
  },
])('no sheet opens when $because, and the rider is told', async ({ clientSafe, intent }) => {
  if (intent) getIntent.mockResolvedValue(intent);
  const result = open(clientSafe);
  await act(() => result.current.openPaymentSheet());
  await waitFor(() => expect(result.current.error).toBe('Failed to setup payment sheet'));
  expect(tell).toHaveBeenCalledTimes(1);
  expect(sheet.present).not.toHaveBeenCalled();
  expect(result.current.loading).toBe(false);
});
