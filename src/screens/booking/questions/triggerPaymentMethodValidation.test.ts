import { AlertHelper } from '@/app/alerts/AlertHelper';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Organization } from '@/domain/records/Organization';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { PaymentMethodType } from '@/domain/records/PaymentMethodType';
import { triggerPaymentMethodValidation } from './triggerPaymentMethodValidation';

const alert = jest.spyOn(AlertHelper, 'alert').mockImplementation();

beforeAll(() => {
  PaymentMethodTypeStore.paymentMethodTypes = [
    { id: 'cards', paymentProvider: {} },
    { id: 'cash', paymentProvider: null },
  ] as PaymentMethodType[];
  PaymentMethodStore.create({ id: 'visa', paymentMethodTypeId: 'cards' } as PaymentMethod);
});

const PAID = { cost: 1200, total: 400 };
const DISCOUNTED = { cost: 1200, total: 0 };
const REQUIRED = 'Payment method required';
const FREE = 'Please select a payment method';
const { AllowBookingWithoutPaymentMethod: WITHOUT, PaymentMethodTypesInDodudEru: TYPES } =
  FeatureFlag;

test.each([
  { ride: 'a free ride', accepted: ['cards'], fare: { cost: 0, total: 0 } },
  { ride: 'a ride without a method', accepted: ['cards'], told: REQUIRED },
  { ride: 'a ride not estimated yet', accepted: ['cards'], fare: null, told: REQUIRED },
  { ride: 'a ride free by discount', accepted: ['cards'], fare: DISCOUNTED, told: FREE },
  { ride: 'a ride without a method, allowed', accepted: ['cards'], flags: [WITHOUT] },
  { ride: 'a ride that takes cash too', accepted: ['cards', 'cash'] },
  { ride: 'a ride without rules', accepted: undefined },
  { ride: 'a ride that takes nothing', accepted: [], told: REQUIRED },
  { ride: 'a ride whose method was removed', accepted: ['cards'], method: 'x', told: REQUIRED },
  { ride: 'a wrong method, unchecked', accepted: ['cash'], method: 'visa' },
  { ride: 'a wrong method', accepted: ['cash'], method: 'visa', flags: [TYPES], told: REQUIRED },
  { ride: 'the right method', accepted: ['cards'], method: 'visa', flags: [TYPES] },
  { ride: 'a deleted method', accepted: ['cards'], method: 'x', flags: [TYPES], told: REQUIRED },
  {
    ride: 'a wrong type',
    accepted: ['cards'],
    type: 'cash',
    flags: [TYPES, WITHOUT],
    told: REQUIRED,
  },
])('$ride: $told', ({ accepted, fare = PAID, flags = [], method = null, type = null, told }) => {
  AuthenticatorHelper.organization = { featureFlags: flags as string[] } as Organization;
  const isPassed = triggerPaymentMethodValidation(
    { serviceEnabledPaymentMethodTypes: accepted },
    fare && { fare },
    { paymentMethodId: method, paymentMethodTypeId: type },
  );
  expect(isPassed).toBe(!told);
  expect(alert.mock.lastCall?.[0]).toBe(told);
  alert.mockClear();
});
