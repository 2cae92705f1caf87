import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Charge } from '@/domain/records/Charge';
import { ErrorName } from '@/domain/errors/ErrorName';
import { Time } from '@/domain/time/Time';
import { delay } from '@/domain/time/delay';
import { shareStandIn } from '../../../test/standIn';
import { PaymentMethodStore } from './PaymentMethodStore';
import { purchaseOnce } from './purchaseOnce';

jest.mock('@/domain/time/delay');

const platform = shareStandIn();
const late: string[] = [];

beforeEach(async () => {
  late.length = 0;
  await platform.control('POST', 'reset');
  await platform.signIn();
  await PaymentMethodStore.fetchPaymentMethods();
  jest.mocked(delay).mockImplementation((ms) => platform.wait(ms));
});

const countCharges = async () =>
  (await platform.control<Charge[]>('GET', 'records/charges')).length;

const lose = () => Promise.reject(Object.assign(new Error('timeout'), { request: {} }));
const refuse = () =>
  Promise.reject(Object.assign(new Error(), { name: ErrorName.PaymentMethodError }));
const succeed = () => Promise.resolve('new');

const buy = (
  action: () => Promise<string>,
  { amount = 1000, kind = 'pass', isCash = false }: Partial<Wish> = {},
) =>
  purchaseOnce({
    kind,
    paymentMethod: isCash ? null : PaymentMethodStore.defaultPaymentMethod,
    price: { amount, currency: 'cad' },
    findDone: async () => (late[0] ? { success: true, value: late[0] } : null),
    action,
  });
type Wish = { amount: number; kind: 'ride' | 'pass'; isCash: boolean };

test('a charge that an earlier try uses while the next one begins is not taken again', async () => {
  await expect(buy(lose)).rejects.toThrow('won’t be charged twice');
  const result = await buy(() => {
    late.push('pass');
    return refuse();
  });
  expect(result).toEqual({ success: true, value: 'pass' });
  expect(await countCharges()).toBe(1);
});

test('a charge is not taken again while the platform doesn’t say whether it was paid', async () => {
  await expect(buy(lose)).rejects.toThrow();
  const effect = { body: 'id' };
  await platform.control('POST', 'faults', { path: 'charges/*', times: 1, effect });
  await expect(buy(succeed)).rejects.toThrow('won’t be charged twice');
  expect(await countCharges()).toBe(1);
});

test('whoever signs in while a purchase waits for another one buys nothing', async () => {
  const action = jest.fn(succeed);
  const first = buy(async () => {
    await platform.signIn();
    return 'first';
  });
  const second = buy(action);
  await first;
  await expect(second).rejects.toThrow('signed out');
  expect(action).not.toHaveBeenCalled();
  expect(await countCharges()).toBe(1);
});

test('an unused charge waits for the same rider to buy the same kind of thing at its price', async () => {
  await expect(buy(lose)).rejects.toThrow();
  await buy(succeed, { kind: 'ride', isCash: true });
  await buy(succeed, { kind: 'ride' });
  await buy(succeed, { amount: 900 });
  expect(await countCharges()).toBe(3);

  const { userId } = AuthenticatorHelper;
  AuthenticatorHelper.setUserId('another rider');
  await buy(succeed);
  expect(await countCharges()).toBe(4);

  AuthenticatorHelper.setUserId(userId!);
  await buy(succeed);
  expect(await countCharges()).toBe(4);
  await buy(succeed);
  expect(await countCharges()).toBe(5);
});

test('a charge that the platform no longer takes is replaced', async () => {
  await expect(buy(lose)).rejects.toThrow();
  const action = jest.fn(succeed).mockImplementationOnce(refuse);
  expect(await buy(action)).toMatchObject({ success: true });
  expect(await countCharges()).toBe(2);

  await expect(buy(lose)).rejects.toThrow();
  for (const { id } of await platform.control<Charge[]>('GET', 'records/charges')) {
    await platform.control('DELETE', `records/charges/${id}`);
  }
  expect(await buy(succeed)).toMatchObject({ success: true });
  expect(await countCharges()).toBe(1);
});

const refuseFor = (name: string) => () =>
  Promise.reject(Object.assign(new Error('No.'), { name, response: { status: 400 } }));

test('a charge that is too small serves while its offer lives, and the rider is told to look at their statement', async () => {
  const tooSmall = refuseFor(ErrorName.InsufficientChargeError);
  const pressInVain = async () =>
    expect(await buy(tooSmall)).toMatchObject({
      reason: { message: expect.stringContaining('statement') },
    });
  for (let press = 1; press <= 3; press += 1) await pressInVain();
  expect(await countCharges()).toBe(1);

  const clock = jest.spyOn(Time, 'getNowTs').mockReturnValue(Time.getNowTs() + 601);
  await pressInVain();
  expect(await buy(succeed)).toMatchObject({ success: true });
  expect(await countCharges()).toBe(2);
  clock.mockRestore();
});

test('a charge that is refused for another reason serves for an hour', async () => {
  const full = refuseFor('RequestNotAvailableError');
  for (let press = 1; press <= 6; press += 1) {
    await expect(buy(full)).rejects.toThrow('won’t be charged twice');
  }
  const clock = jest.spyOn(Time, 'getNowTs').mockReturnValue(Time.getNowTs() + 3601);
  await expect(buy(lose)).rejects.toThrow('won’t be charged twice');
  const signedOut = Object.assign(new Error(), { response: { status: 401 } });
  await expect(buy(() => Promise.reject(signedOut))).rejects.toBe(signedOut);
  expect(await countCharges()).toBe(1);

  await expect(buy(full)).rejects.toThrow('before you try again');
  expect(await buy(succeed)).toMatchObject({ success: true });
  expect(await countCharges()).toBe(2);
  clock.mockRestore();
});

test.each([
  { status: 'succeeded', charges: 1 },
  { status: 'failed', charges: 2 },
])(
  'while the bank is silent nothing is charged anew; once it has $status: $charges',
  async (row) => {
    await platform.control('PUT', 'scenarios/slowBank', { seconds: 60, status: row.status });
    const action = jest.fn(succeed);
    await expect(buy(action)).rejects.toThrow('Your bank has not confirmed the payment yet.');
    await expect(buy(action)).rejects.toThrow('Your bank has not confirmed the payment yet.');
    expect(action).not.toHaveBeenCalled();
    expect(await countCharges()).toBe(1);

    await platform.control('DELETE', 'scenarios/slowBank');
    await platform.wait(60_000);
    expect(await buy(action)).toMatchObject({ success: true });
    expect(await countCharges()).toBe(row.charges);
  },
);
