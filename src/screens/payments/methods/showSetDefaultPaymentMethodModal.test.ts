import { AlertHelper } from '@/app/alerts/AlertHelper';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { LegacyApiClient } from '@/app/requests/LegacyApiClient';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import { showSetDefaultPaymentMethodModal } from './showSetDefaultPaymentMethodModal';

jest.mock('@/ui/confirmation/showConfirmation', () => ({ showConfirmation: jest.fn() }));

const method = (id: string, isDefault = false) => ({ id, default: isDefault }) as PaymentMethod;
const ask = jest.spyOn(AlertHelper, 'alert').mockReturnValue();
const follow = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  const body = { id: 'rider' };
  jest.spyOn(LegacyApiClient, 'patch').mockResolvedValue({ status: 200, text: '', body });
  AuthenticatorHelper.setUserOrgToken('token');
});

test('the first payment method becomes the default without a question', async () => {
  PaymentMethodStore.paymentMethods = [method('first')];
  await showSetDefaultPaymentMethodModal('first', follow);
  expect(ask).not.toHaveBeenCalled();
  expect(PaymentMethodStore.defaultPaymentMethod?.id).toBe('first');
  expect(follow).toHaveBeenCalledWith('first');
});

test('a method that the list doesn’t hold yet replaces no default unasked', async () => {
  PaymentMethodStore.paymentMethods = [method('old', true)];
  await showSetDefaultPaymentMethodModal('new', follow);
  expect(ask).toHaveBeenCalledTimes(1);
  expect(LegacyApiClient.patch).not.toHaveBeenCalled();
});

test.each([
  { answer: 'Set as default', expected: 'new' },
  { answer: 'Keep previous default', expected: 'old' },
])('the rider is asked about a further one: "$answer"', async ({ answer, expected }) => {
  PaymentMethodStore.paymentMethods = [method('old', true), method('new')];
  await showSetDefaultPaymentMethodModal('new', follow);
  expect(follow).not.toHaveBeenCalled();

  const buttons = ask.mock.calls[0]?.[2];
  await buttons?.find(({ text }) => text === answer)?.onPress?.();
  expect(PaymentMethodStore.defaultPaymentMethod?.id).toBe(expected);
  expect(follow).toHaveBeenCalledWith('new');
});
