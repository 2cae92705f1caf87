import { runInAction } from 'mobx';
import { OpenChargeStore } from '@/app/payments/OpenChargeStore';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { createCharge, getCharge } from '@/app/requests/charges';
import { getRequest } from '@/app/requests/rides';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Charge } from '@/domain/records/Charge';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { Request } from '@/domain/records/Request';
import type { RequestFareEstimate } from '@/domain/records/RequestFareEstimate';
import { purchaseRequestChange } from './purchaseRequestChange';
import { RequestStore } from './RequestStore';

jest.mock('@/app/requests/charges');
jest.mock('@/app/requests/rides');
jest.mock('@/app/errors/handleError');
jest.mock('./RequestStore', () => ({
  RequestStore: {
    requestMap: new Map([['ride', {}]]),
    updateRequest: jest.fn(),
    updateRequestOptimistically: jest.fn(),
  },
}));

const ride = {
  id: 'ride',
  status: RequestStatus.Accepted,
  paymentMethodId: 'card',
  riders: [{ type: 'adult', count: 1 }],
} as Request;
const change = { riders: [{ type: 'adult' as const, count: 2 }] };
const estimate = (requiresNewCharge: boolean) =>
  ({ fare: { total: 700, currency: 'cad' }, requiresNewCharge }) as RequestFareEstimate;
const refusal = (status: number, name = 'ConflictError') =>
  Object.assign(new Error(), { response: { status, body: { name, message: 'No.' } } });
const update = jest.mocked(RequestStore.updateRequest);

function payWith(flow: 'clientHandled' | 'serverHandled') {
  const method = { id: 'card', supportedPaymentFlows: [flow] };
  runInAction(() => {
    PaymentMethodStore.paymentMethods = [method as PaymentMethod];
  });
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(getRequest).mockResolvedValue(ride);
  const charge = { id: 'charge', status: 'succeeded' } as Charge;
  jest.mocked(createCharge).mockResolvedValue(charge);
  jest.mocked(getCharge).mockResolvedValue(charge);
  update.mockReset().mockResolvedValue({ ...ride, ...change });
});

test.each([
  ['clientHandled', true, { chargeId: 'charge' }],
  ['serverHandled', true, { paymentMethodId: 'card' }],
  ['clientHandled', false, {}],
] as const)('paid %s, with a new charge: %s, the change carries %j', async (...row) => {
  const [flow, requiresNewCharge, reference] = row;
  payWith(flow);
  await purchaseRequestChange('ride', change, estimate(requiresNewCharge));
  expect(update).toHaveBeenCalledWith('ride', { ...change, ...reference });
  if ('chargeId' in reference) {
    const wish = { amount: 700, currency: 'cad', paymentMethodId: 'card' };
    expect(createCharge).toHaveBeenCalledWith(wish);
  } else expect(createCharge).not.toHaveBeenCalled();
});

test.each([
  ['has begun', { ...ride, status: RequestStatus.InProgress }, null],
  ['was changed by an earlier try', { ...ride, ...change }, { success: true }],
])('nothing is charged for a ride that %s', async (_, request, result) => {
  payWith('clientHandled');
  jest.mocked(getRequest).mockResolvedValue(request);
  const given = await purchaseRequestChange('ride', change, estimate(true));
  expect(given && { success: given.success }).toEqual(result);
  expect(createCharge).not.toHaveBeenCalled();
  expect(update).not.toHaveBeenCalled();
});

test('needs that an earlier try took away cost nothing more and are gone, though the ride leaves out the empty list', async () => {
  payWith('clientHandled');
  const none = { accessibilityFeatures: [] };
  const given = await purchaseRequestChange('ride', none, estimate(true));
  expect(given).toMatchObject({ wasMadeEarlier: true });
  expect(RequestStore.updateRequestOptimistically).toHaveBeenLastCalledWith('ride', none);
  expect(createCharge).not.toHaveBeenCalled();
});

test('what an earlier try has changed, is told, and its charge pays for nothing else', async () => {
  payWith('clientHandled');
  update.mockRejectedValueOnce(refusal(503));
  await expect(purchaseRequestChange('ride', change, estimate(true))).rejects.toThrow();
  expect(OpenChargeStore.charges).toHaveLength(1);

  jest.mocked(getRequest).mockResolvedValue({ ...ride, ...change, chargeId: 'charge' });
  const result = await purchaseRequestChange('ride', change, estimate(true));
  expect(result).toMatchObject({ success: true, wasMadeEarlier: true });
  expect(OpenChargeStore.charges).toHaveLength(0);
});

test('whoever was not charged is told so; after a charge the server’s own words count', async () => {
  payWith('serverHandled');
  update.mockRejectedValue(refusal(503));
  await expect(purchaseRequestChange('ride', change, estimate(true))).rejects.toThrow();
  update.mockRejectedValue(refusal(409));
  await expect(purchaseRequestChange('ride', change, estimate(true))).resolves.toMatchObject({
    reason: { message: expect.stringContaining('You have not been charged') },
  });
  payWith('clientHandled');
  await expect(purchaseRequestChange('ride', change, estimate(true))).rejects.toThrow(
    'No. Your card may have been charged.',
  );

  update.mockRejectedValue(refusal(400, 'InsufficientChargeError'));
  await expect(purchaseRequestChange('ride', change, estimate(true))).resolves.toMatchObject({
    reason: { type: 'PriceChange' },
  });
});
