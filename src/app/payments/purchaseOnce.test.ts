import type { Charge } from '@/domain/records/Charge';
import { ErrorName } from '@/domain/errors/ErrorName';
import { shareStandIn } from '../../../test/standIn';
import { PaymentMethodStore } from './PaymentMethodStore';
import { purchaseOnce } from './purchaseOnce';

const platform = shareStandIn();

test('a charge that an earlier try uses while the next one begins is not taken again', async () => {
  await platform.signIn();
  await PaymentMethodStore.fetchPaymentMethods();
  const late: string[] = [];
  const buy = (action: () => Promise<string>) =>
    purchaseOnce(
      PaymentMethodStore.defaultPaymentMethod,
      { amount: 1000, currency: 'cad' },
      async () => late[0] ?? null,
      action,
    );

  const lost = Object.assign(new Error('timeout'), { request: {} });
  await expect(buy(() => Promise.reject(lost))).rejects.toThrow('won’t be charged twice');

  const refusal = Object.assign(new Error(), { name: ErrorName.PaymentMethodError });
  const result = await buy(() => {
    late.push('pass');
    return Promise.reject(refusal);
  });
  expect(result).toEqual({ success: true, value: 'pass' });
  expect(await platform.control<Charge[]>('GET', 'records/charges')).toHaveLength(1);
});
