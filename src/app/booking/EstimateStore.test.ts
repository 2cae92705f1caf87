import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { estimateServices, fetchLyftEstimates, getBookingOptions } from '@/app/requests/estimates';
import { SessionEnd } from '@/app/signin/SessionEnd';
import { buildPoint } from '@/domain/geography/buildPoint';
import type { BookingOption, BookingOptions } from '@/domain/records/BookingOptions';
import type { Estimate } from '@/domain/records/Estimate';
import type { EstimateService } from '@/domain/records/EstimateService';
import type { Organization } from '@/domain/records/Organization';
import type { Rider } from '@/domain/records/Rider';
import type { EstimateInput } from './EstimateInput';
import { EstimateStore } from './EstimateStore';
import { getEstimateQuery } from './getEstimateQuery';
import { getScheduledEstimates } from './getScheduledEstimates';

jest.mock('@/app/requests/estimates');
const services = jest.mocked(estimateServices);
const options = jest.mocked(getBookingOptions);

const setFlags = (...featureFlags: string[]) => {
  AuthenticatorHelper.organization = { featureFlags } as Organization;
};
const trip: EstimateInput = {
  requestedPickupLocation: buildPoint(-70.25, 40.5),
  requestedDropoffLocation: buildPoint(-70.5, 40.75),
};
const service = (serviceId: string, rest: Partial<EstimateService> = {}) =>
  ({ serviceId, serviceAllowScheduledLeaveAtBooking: true, ...rest }) as EstimateService;

const estimate = (id: string, ts = 0) =>
  ({ id, intentType: 'leaveAt', estimatedPickupTime: { ts } }) as Estimate;
const free = (ts: number, isDesiredWindow = false): BookingOption => ({
  timeWindow: { requestedTs: ts, isDesiredWindow },
  resultType: 'successfulEstimate',
  payload: estimate(`free ${ts}`, ts),
});
const busy = (ts: number, isDesiredWindow = false): BookingOption => ({
  timeWindow: { requestedTs: ts, isDesiredWindow },
  resultType: 'noDriversAvailable',
  payload: { canCreateUnmatched: true, theoreticalEstimate: estimate(`busy ${ts}`, ts) },
});
const closed = (ts: number, isDesiredWindow = false): BookingOption => ({
  timeWindow: { requestedTs: ts, isDesiredWindow },
  resultType: 'outsideOfServiceHours',
  payload: {},
});
const answer = (...bookingOptions: BookingOption[]): BookingOptions => ({
  bookingOptions,
  conditionalEligibility: { approvals: [], groupConditions: [] },
});

beforeEach(() => {
  setFlags();
  AuthenticatorHelper.optimisticallyUpdateRider({ id: 'rider' } as Rider);
  services.mockReset();
  options.mockReset();
});

test('tells the platform who travels and with which needs', () => {
  expect(getEstimateQuery({ ...trip, numRiders: 4 })).toMatchObject({
    numRiders: 1,
    requestedPickupLatitude: 40.5,
    requestedPickupLongitude: -70.25,
  });
  const query = getEstimateQuery({
    ...trip,
    riders: [{ type: 'adult', count: 2 }],
    accessibilityFeatures: { wheelchair: 0, walker: 1 },
  });
  expect(query).toMatchObject({
    'riders[]': ['{"type":"adult","count":2}'],
    'accessibilityFeatures[]': ['{"type":"walker","count":1}'],
  });
  expect(getEstimateQuery({ ...trip, riders: [] })).not.toHaveProperty('numRiders');
});

describe('of the options around a requested time', () => {
  test.each([
    {
      what: 'a sure ride',
      given: [busy(5, true), free(6, true)],
      id: 'free 6',
      isUnmatched: false,
    },
    { what: 'one still without a vehicle', given: [free(4), busy(5, true)], id: 'busy 5' },
    { what: 'none at another time', given: [free(4), closed(5, true)], id: undefined },
  ])('takes $what', async ({ given, id, isUnmatched = true }) => {
    options.mockResolvedValue(answer(...given));
    const chosen = await getScheduledEstimates({}, true);
    expect(chosen?.id).toBe(id);
    if (chosen) expect(chosen).toMatchObject({ isDesiredWindow: true, isUnmatched });
  });

  test.each([
    { given: [free(9), free(6), closed(5, true), free(4)], leave: 'free 6', arrive: 'free 4' },
    { given: [closed(5, true), free(3), free(4)], leave: 'free 4', arrive: 'free 4' },
    { given: [busy(4), busy(5, true)], leave: 'busy 5', arrive: 'busy 5' },
    { given: [free(4), free(5, true)], leave: 'free 5', arrive: 'free 5' },
    { given: [free(4)], leave: undefined, arrive: undefined },
  ])('may take the nearest: $leave to leave, $arrive to arrive', async (row) => {
    setFlags('multiEstimateRider');
    options.mockResolvedValue(answer(...row.given));
    expect((await getScheduledEstimates({}, true))?.id).toBe(row.leave);
    const toArrive = await getScheduledEstimates({}, false);
    expect(toArrive?.id).toBe(row.arrive);
    if (toArrive) expect(toArrive.isDesiredWindow).toBe(toArrive.id.endsWith('5'));
  });
});

const ban = () => {
  const data = { name: 'UserBannedError', message: 'No.' };
  return Object.assign(new Error('No.'), { name: data.name, response: { status: 403, data } });
};

test('asks one service after another, and shows the earliest first', async () => {
  const store = new EstimateStore();
  services.mockResolvedValue({
    services: ['late', 'none', 'failing', 'broken', 'early'].map((id) => service(id)),
  });
  let running = 0;
  options.mockImplementation(async (query) => {
    expect(++running).toBe(1);
    await Promise.resolve();
    running -= 1;
    const { serviceId } = query as { serviceId: string };
    if (serviceId === 'failing') throw ban();
    if (serviceId === 'broken') return {} as BookingOptions;
    if (serviceId === 'none') return answer(busy(1), free(2));
    return answer(free(serviceId === 'early' ? 100 : 200));
  });

  await store.fetchEstimateServices(trip);
  expect(store.estimatesAreReady).toBe(false);
  await store.fetchEstimates(trip);
  expect(store.estimateServices?.map(({ serviceId }) => serviceId)).toEqual([
    ...['early', 'late', 'none', 'failing', 'broken'],
  ]);
  expect(store.estimatesAreReady && store.estimatesAreAvailable).toBe(true);
  expect(store.getSelectedEstimate('none')).toBeNull();
  expect(store.estimateErrorMap.get('failing')?.message).toBe('No.');
  expect(store.estimateErrorMap.get('broken')?.message).toMatch(/^There was an unexpected error/);
  expect(store.estimateError).toBeNull();
});

test('a refresh without news or without an answer changes nothing; another takes back old failures', async () => {
  const store = new EstimateStore();
  const getState = () => [
    ...[store.estimateServices, store.estimateError, store.estimateErrorMap.get('a')],
    ...store.estimateResponseMap.values(),
  ];
  const refresh = async () => {
    const before = getState();
    await store.fetchEstimates(trip);
    return getState().every((value, at) => value === before[at]);
  };
  services.mockResolvedValue({ services: [service('a'), service('b')] });
  options.mockImplementation(async () => {
    throw ban();
  });
  await store.fetchEstimateServices(trip);
  expect(await refresh()).toBe(false);
  expect(store.estimateError?.name).toBe('UserBannedError');
  expect(await refresh()).toBe(true);

  options.mockImplementation(async () => answer(free(100)));
  expect(await refresh()).toBe(false);
  expect([store.estimateError, store.estimateErrorMap.size]).toEqual([null, 0]);
  expect(await refresh()).toBe(true);
  for (const failure of [{ request: {} }, { response: { status: 502 } }]) {
    options.mockRejectedValue(Object.assign(new Error(), failure));
    expect(await refresh()).toBe(true);
  }
});

test('an answer for the trip before changes nothing; a refresh waits for the running round', async () => {
  const store = new EstimateStore();
  const answers: ((given: BookingOptions) => void)[] = [];
  services.mockImplementation(async () => ({ services: [service('a')] }));
  options.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));

  await store.fetchEstimateServices(trip);
  const older = store.fetchEstimates(trip);
  const refresh = store.fetchEstimates({ ...trip });
  expect(answers).toHaveLength(1);

  const changed = { ...trip, riders: [{ type: 'adult' as const, count: 2 }] };
  await store.fetchEstimateServices(changed);
  const newer = store.fetchEstimates(changed);
  answers[1]?.(answer(free(2)));
  await newer;
  answers[0]?.(answer(free(1)));
  await Promise.all([older, refresh]);
  expect(store.getSelectedEstimate('a')?.id).toBe('free 2');
});

test.each([
  { failure: 'no answer', status: undefined, known: null },
  { failure: 'a refusal', status: 400, known: [] },
  { failure: 'a platform that is down', status: 502, known: null },
])('after $failure the services are $known', async ({ status, known }) => {
  const store = new EstimateStore();
  services.mockRejectedValueOnce(Object.assign(new Error(), status && { response: { status } }));
  await store.fetchEstimateServices(trip);
  expect([store.estimateServices, store.estimatesAreReady]).toEqual([known, true]);
});

test('a service is asked only for times that it takes', async () => {
  const store = new EstimateStore();
  services.mockResolvedValue({ services: [service('a')] });
  const toArrive = { ...trip, requestedPickupTs: null, requestedDropoffTs: 100 };
  await store.fetchEstimateServices(toArrive);
  await store.fetchEstimates(toArrive);
  expect([...store.estimateResponseMap]).toEqual([['a', null]]);
  expect(options).not.toHaveBeenCalled();
});

test('the partner’s refusal leaves the rider signed in', async () => {
  setFlags('lyftPassLink');
  const refusal = Object.assign(new Error('Who are you?'), { response: { status: 401 } });
  jest.mocked(fetchLyftEstimates).mockRejectedValue(refusal);
  const afterRefusal = jest.spyOn(SessionEnd, 'afterRefusal');
  services.mockResolvedValue({ services: [service('a')] });
  const store = new EstimateStore();
  await store.fetchEstimateServices(trip);
  expect(afterRefusal).not.toHaveBeenCalled();
  expect(store.estimateServices).toHaveLength(1);
});

test.each([
  { limits: [4, 6], most: 6 },
  { limits: [4, 0], most: Infinity },
  { limits: [], most: Infinity },
])('services for $limits riders take up to $most', ({ limits, most }) => {
  const store = new EstimateStore();
  store.estimateServices = limits.map((serviceMaxRiders) => service('a', { serviceMaxRiders }));
  expect(store.servicesMaxRiders).toBe(most);
});

test('a service that names no needs leaves those that others take', () => {
  const store = new EstimateStore();
  const serviceAccessibilityFeatures = [{ type: 'wheelchair' as const }];
  store.estimateServices = [service('a'), service('b', { serviceAccessibilityFeatures })];
  expect(store.servicesAccessibilityFeatures).toEqual(['wheelchair']);
});
