import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import type { PaymentMethodType } from '@/domain/records/PaymentMethodType';
import { takeOverRouteInput } from './takeOverRouteInput';

const CARD = { paymentMethodId: 'visa', paymentMethodTypeId: null };
const CASH = { paymentMethodId: null, paymentMethodTypeId: 'cash' };
const UNNAMED_CARD = { paymentMethodId: null, paymentMethodTypeId: 'card' };

test.each([
  ['in cash, by a rider with a card, is paid in cash alone', CARD, CASH, CASH],
  ['by card, by a rider who usually pays in cash, is paid by card alone', CASH, CARD, CARD],
  ['by a card that nobody names, is paid as the rider usually does', CASH, UNNAMED_CARD, CASH],
])('the way back of a ride paid %s', (_way, usual, ride, expected) => {
  PaymentMethodTypeStore.paymentMethodTypes = [
    { id: 'cash', paymentProvider: null },
    { id: 'card', paymentProvider: {} },
  ] as PaymentMethodType[];
  expect(takeOverRouteInput(usual, ride)).toMatchObject(expected);
  expect(takeOverRouteInput(usual, {})).toMatchObject(usual);
});
