import { createTip, getTipPolicy, retrieveTip } from '@/app/requests/rides';
import { ServiceStore } from '@/app/services/ServiceStore';
import type { Request } from '@/domain/records/Request';
import type { Tip } from '@/domain/records/Tip';
import type { TipPolicy } from '@/domain/records/TipPolicy';
import { TipHelper } from './TipHelper';
import { TipPolicyStore } from './TipPolicyStore';
import { TipStore } from './TipStore';

jest.mock('@/app/requests/rides');
jest.mock('@/app/errors/handleError');

const failure = (status: number) => Object.assign(new Error(), { response: { status } });
const ride = (cost = 1000) =>
  ({ id: 'ride', serviceId: 'service', fare: { cost, currency: 'usd' } }) as Request;
const offerTips = (policy: object, service = {}) => {
  const entry = { enableTipping: true, tipPolicyId: 'policy', ...service };
  ServiceStore.servicesMap = new Map([['service', entry as never]]);
  jest.mocked(getTipPolicy).mockResolvedValue(policy as TipPolicy);
};

beforeEach(() => {
  TipStore.clear();
  TipPolicyStore.clear();
  jest.mocked(getTipPolicy).mockReset();
  jest.mocked(retrieveTip).mockReset().mockRejectedValue(failure(404));
});

test.each([
  { type: 'fixed', threshold: null, cost: 329, value: 300, isPercentage: false },
  { type: 'percentage', threshold: null, cost: 329, value: 49, isPercentage: true },
  { type: 'threshold', threshold: 2000, cost: 1999, value: 300, isPercentage: false },
  { type: 'threshold', threshold: 2000, cost: 2000, value: 300, isPercentage: true },
  { type: 'threshold', threshold: 0, cost: 2000, value: 300, isPercentage: false },
  { type: 'later', threshold: null, cost: 2000, value: null, isPercentage: false },
])('$type (from $threshold) on a fare of $cost suggests $value', (row) => {
  const policy = { type: row.type as never, switchToPercentageThreshold: row.threshold };
  expect(TipHelper.getButtonTipValue(row, policy, 300, 15)).toBe(row.value);
  expect(TipHelper.shouldShowPercentage(row.cost, policy)).toBe(row.isPercentage);
});

test.each([
  [{ type: 'percentage', smallestTipPercentageSuggestion: 15 }, {}, 329, true],
  [{ type: 'percentage', smallestTipPercentageSuggestion: 15 }, {}, 320, false],
  [{ type: 'percentage', smallestTipPercentageSuggestion: null }, {}, 9000, false],
  [{ type: 'fixed', smallestTipAmountSuggestion: 1 }, {}, 0, true],
  [{ type: 'fixed' }, { enableTipping: false }, 1000, false],
  [{ type: 'fixed' }, { tipPolicyId: null }, 1000, false],
])('under %j with a service of %j a ride for %i can be tipped: %s', async (...row) => {
  const [policy, service, cost, canTip] = row;
  offerTips(policy, service);
  expect(await TipHelper.checkRiderCanTip(ride(cost))).toBe(canTip);
});

test('a ride is tipped once, also with nothing', async () => {
  offerTips({ type: 'fixed' });
  expect(await TipHelper.checkRiderCanTip(ride())).toBe(true);
  expect(TipStore.getTipFromMap('ride')).toBeNull();
  TipStore.updateRequestTipsMap('ride', { amount: 0, currency: 'usd' });
  expect(await TipHelper.checkRiderCanTip(ride())).toBe(false);
});

test('a tip whose answer was lost is looked for before it is sent again', async () => {
  const tip = { amount: 300, currency: 'usd' } as Tip;
  jest.mocked(createTip).mockRejectedValueOnce(failure(503)).mockResolvedValue(tip);
  jest.mocked(retrieveTip).mockRejectedValueOnce(failure(503)).mockResolvedValueOnce(tip);
  const other = { ...tip, amount: 500 };
  await expect(TipStore.createTip('ride', tip)).rejects.toThrow();
  await expect(TipStore.createTip('ride', other)).rejects.toThrow();
  expect(await TipStore.createTip('ride', other)).toEqual(tip);
  expect(TipStore.getTipFromMap('ride')).toEqual(tip);
  expect(createTip).toHaveBeenCalledTimes(1);
});

test('whether there is a tip stays unknown when the answer is lost', async () => {
  jest.mocked(retrieveTip).mockRejectedValue(failure(500));
  expect(await TipStore.getTipResponse('ride')).toBeNull();
  expect(TipStore.getTipFromMap('ride')).toBeUndefined();
});

test('a tip given while an older look-up is under way stays', async () => {
  const lookedUp = TipStore.getTipResponse('ride');
  TipStore.updateRequestTipsMap('ride', { amount: 300, currency: 'usd' });
  expect(await lookedUp).toMatchObject({ amount: 300 });
  expect(TipStore.getTipFromMap('ride')).toMatchObject({ amount: 300 });
});
