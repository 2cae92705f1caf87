import { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { EstimateStore } from '@/app/booking/EstimateStore';
import { isLyftPassOffered } from '@/app/booking/lyftPass';
import { UserFleetAgreementStore } from '@/app/fleets/UserFleetAgreementStore';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { estimateServices, fetchLyftEstimates, getBookingOptions } from '@/app/requests/estimates';
import { getJourneyOptions } from '@/app/requests/journeys';
import * as riderRecords from '@/app/requests/riderRecords';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { buildPoint } from '@/domain/geography/buildPoint';
import type { BookingOptions } from '@/domain/records/BookingOptions';
import type { EstimateService } from '@/domain/records/EstimateService';
import type { JourneyOption, JourneyOptionLeg } from '@/domain/records/JourneyOption';
import type { Organization } from '@/domain/records/Organization';
import type { PartnerCost } from '@/domain/records/PartnerCost';
import type { Rider } from '@/domain/records/Rider';
import { Time } from '@/domain/time/Time';
import { RideOptionsLoader } from './RideOptionsLoader';

jest.mock('@/app/requests/estimates');
jest.mock('@/app/requests/journeys');
const askServices = jest.mocked(estimateServices);
const askOptions = jest.mocked(getBookingOptions);
const askPartner = jest.mocked(fetchLyftEstimates);
const askJourneys = jest.mocked(getJourneyOptions);

const fleet = { id: 'f', agreementRequired: true };
const services = ['a', 'b'].map((serviceId) => ({ serviceId, serviceLinkedFleets: [fleet] }));
const answerAt = (ts: number) =>
  ({
    bookingOptions: [
      {
        resultType: 'successfulEstimate',
        payload: { id: String(ts), intentType: 'leaveAt', estimatedPickupTime: { ts } },
      },
    ],
  }) as unknown as BookingOptions;

function setUp() {
  const stores = {
    estimateStore: new EstimateStore(),
    estimateInputStore: new EstimateInputStore(),
    userFleetAgreementStore: new UserFleetAgreementStore(),
  };
  stores.estimateInputStore.setEstimateInput({
    requestedPickupLocation: buildPoint(-70.25, 40.5),
    requestedDropoffLocation: buildPoint(-70.5, 40.75),
  });
  const hub = {
    selectedRideOptionId: '',
    areRideOptionsLoading: false,
    hasRiderChosen: false,
    rideOptionsPosition: null,
    setRideOption: (id = '') => void (hub.selectedRideOptionId = id),
    chooseRideOption: (id: string) =>
      void Object.assign(hub, { selectedRideOptionId: id, hasRiderChosen: true }),
    forgetChoice: () => void (hub.hasRiderChosen = false),
    setRideOptionsPosition: () => {},
    setRideOptionsLoading: (areLoading: boolean) => void (hub.areRideOptionsLoading = areLoading),
  };
  const ask = jest.fn();
  return { ...stores, hub, ask, loader: new RideOptionsLoader(stores, hub, ask) };
}

const settle = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => {
  jest.useFakeTimers();
  AuthenticatorHelper.organization = { featureFlags: [] as string[] } as Organization;
  AuthenticatorHelper.optimisticallyUpdateRider({ id: 'rider' } as Rider);
  askServices.mockReset().mockResolvedValue({ services: services as EstimateService[] });
  askOptions
    .mockReset()
    .mockImplementation((query) =>
      Promise.resolve(answerAt((query as EstimateService).serviceId === 'a' ? 20 : 10)),
    );
});

test('the earliest ride is chosen, and the rider’s own choice outlives a refresh', async () => {
  const { loader, hub, ask } = setUp();
  const close = loader.open(null);
  expect(hub.areRideOptionsLoading).toBe(true);
  await settle();
  expect(hub).toMatchObject({ selectedRideOptionId: 'b', areRideOptionsLoading: false });
  expect(ask).toHaveBeenCalledTimes(1);

  hub.chooseRideOption('a');
  await jest.advanceTimersByTimeAsync(20_000);
  expect(hub.selectedRideOptionId).toBe('a');
  expect([askServices, askOptions].map(({ mock }) => mock.calls.length)).toEqual([1, 4]);

  close();
  await jest.advanceTimersByTimeAsync(20_000);
  expect(askOptions).toHaveBeenCalledTimes(4);
});

test('nothing takes the place of a choice that is gone until the rider chooses again', async () => {
  const { loader, hub } = setUp();
  const close = loader.open(null);
  await settle();
  hub.chooseRideOption('a');
  // The platform is asked for the earlier ride first.
  askOptions.mockResolvedValueOnce(answerAt(10)).mockResolvedValueOnce(NOTHING);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(hub.selectedRideOptionId).toBe('');
  await jest.advanceTimersByTimeAsync(20_000);
  expect(hub.selectedRideOptionId).toBe('');
  close();
});

const FAILURE = Object.assign(new Error(), { response: { status: 502 } });
const NOTHING = { bookingOptions: [] as unknown[] } as BookingOptions;

test('what one failure hides of the rider’s choice stays chosen on the way back, and returns', async () => {
  const { loader, hub, estimateStore } = setUp();
  loader.open(null)();
  hub.chooseRideOption('a');
  askOptions.mockRejectedValueOnce(FAILURE);
  const close = loader.open(null);
  await settle();
  expect(estimateStore.getSelectedEstimate('a')).toBeNull();
  expect(hub.selectedRideOptionId).toBe('a');
  await jest.advanceTimersByTimeAsync(20_000);
  expect(estimateStore.getSelectedEstimate('a')).not.toBeNull();
  expect(hub.selectedRideOptionId).toBe('a');
  close();
});

test('the partner’s pass stays chosen through a failure, too, and the partner is asked again', async () => {
  AuthenticatorHelper.organization = { featureFlags: ['lyftPassLink'] } as unknown as Organization;
  const body = { cost_estimates: [{ ride_type: 'lyft' } as PartnerCost] };
  askPartner.mockRejectedValueOnce(FAILURE).mockResolvedValue({ body, status: 200, text: '' });
  const { loader, hub, estimateStore } = setUp();
  hub.chooseRideOption('Lyft');
  const close = loader.open(null);
  await settle();
  expect([hub.selectedRideOptionId, isLyftPassOffered(estimateStore)]).toEqual(['Lyft', false]);
  await jest.advanceTimersByTimeAsync(40_000);
  expect([hub.selectedRideOptionId, isLyftPassOffered(estimateStore)]).toEqual(['Lyft', true]);
  expect(askPartner).toHaveBeenCalledTimes(2);
  close();
});

test.each([
  { answers: ['a ride'], chosen: ['a', 'a'] },
  { answers: ['nothing'], chosen: ['b', 'b'] },
  { answers: ['a failure', 'nothing'], chosen: ['a', 'b'] },
  { answers: ['a failure', 'a ride', 'nothing'], chosen: ['a', 'a', ''] },
])(
  'for a changed trip, when the chosen service answers with $answers, $chosen is chosen',
  async (row) => {
    const { loader, hub, estimateInputStore } = setUp();
    const close = loader.open(null);
    await settle();
    hub.chooseRideOption('a');
    const answers = [...row.answers];
    askOptions.mockImplementation(async (query) => {
      if ((query as EstimateService).serviceId === 'b') return answerAt(10);
      const answer = answers.shift();
      if (answer === 'a failure') throw FAILURE;
      return answer === 'nothing' ? NOTHING : answerAt(20);
    });
    const input = estimateInputStore.getEstimateInput();
    estimateInputStore.setEstimateInput({ ...input, riders: [{ type: 'adult', count: 2 }] });
    const chosen: string[] = [];
    while (chosen.length < row.chosen.length) {
      await settle();
      chosen.push(hub.selectedRideOptionId);
      await jest.advanceTimersByTimeAsync(20_000);
    }
    expect(chosen).toEqual(row.chosen);
    close();
  },
);

test('whoever takes another ride while nobody knows about theirs finds nothing chosen once it is gone', async () => {
  const { loader, hub } = setUp();
  hub.chooseRideOption('a');
  askOptions.mockRejectedValueOnce(FAILURE);
  const close = loader.open(null);
  await settle();
  hub.chooseRideOption('b');
  askOptions.mockImplementation(async (query) =>
    (query as EstimateService).serviceId === 'b' ? NOTHING : answerAt(20),
  );
  await jest.advanceTimersByTimeAsync(20_000);
  expect(hub.selectedRideOptionId).toBe('');
  close();
});

test('journeys are looked for anew once a bus has left, which is then left out although it is named again', async () => {
  AuthenticatorHelper.organization = { featureFlags: ['multimodal'] } as unknown as Organization;
  const startTs = Time.getNowTs() + 30;
  const bus = { mode: 'bus', startTs, endTs: startTs + 600 } as JourneyOptionLeg;
  const option = { legs: [bus], scheduledStartTs: startTs, scheduledEndTs: bus.endTs };
  askJourneys.mockResolvedValue({ data: [option as JourneyOption] });
  const { loader } = setUp();
  const close = loader.open(null);
  const seen: [searches: number, listed: number | undefined][] = [];
  for (let refreshes = 0; refreshes < 4; refreshes += 1) {
    await settle();
    seen.push([askJourneys.mock.calls.length, JourneyStore.journeyEstimates?.length]);
    await jest.advanceTimersByTimeAsync(20_000);
  }
  expect(seen).toEqual([
    [1, 1],
    [1, 1],
    [2, 0],
    [2, 0],
  ]);
  close();
});

test('a search that got no answer is made up for by the next refresh', async () => {
  const { loader, hub } = setUp();
  askServices.mockRejectedValueOnce(new Error('offline'));
  const close = loader.open(null);
  await settle();
  expect(hub).toMatchObject({ selectedRideOptionId: '', areRideOptionsLoading: false });
  await jest.advanceTimersByTimeAsync(20_000);
  expect(hub.selectedRideOptionId).toBe('b');
  close();
});

test('of two passes only the newer one goes on, with its own trip', async () => {
  const { loader, hub, estimateInputStore } = setUp();
  const close = loader.open(null);
  const input = estimateInputStore.getEstimateInput();
  estimateInputStore.setEstimateInput({ ...input, riders: [{ type: 'adult', count: 2 }] });
  await settle();
  expect(askServices).toHaveBeenCalledTimes(2);
  expect(askOptions).toHaveBeenCalledTimes(2);
  for (const [query] of askOptions.mock.calls) {
    expect(query).toMatchObject({ 'riders[]': ['{"type":"adult","count":2}'] });
  }
  expect(hub.areRideOptionsLoading).toBe(false);

  estimateInputStore.setEstimateInput({ ...estimateInputStore.getEstimateInput(), notes: 'x' });
  await settle();
  expect(askServices).toHaveBeenCalledTimes(2);
  close();
});

test('reading the rider’s agreements starts no second search, their next answer does, also when it can’t be read back', async () => {
  const list = jest.spyOn(riderRecords, 'listFleetAgreements').mockImplementation(async () => []);
  AuthenticatorHelper.userId = 'rider';
  const { loader, userFleetAgreementStore } = setUp();
  const close = loader.open(null);
  await settle();
  expect(userFleetAgreementStore.hasFetched).toBe(true);
  expect(askServices).toHaveBeenCalledTimes(1);

  await userFleetAgreementStore.refreshStoreData();
  expect(askServices).toHaveBeenCalledTimes(2);
  list.mockRejectedValueOnce(new Error('offline'));
  await userFleetAgreementStore.refreshStoreData();
  expect(askServices).toHaveBeenCalledTimes(3);
  close();
});

test('a way back to the ride options keeps what the rider has changed since', async () => {
  const { loader, hub, estimateInputStore } = setUp();
  const state = { serviceId: 'a', estimateInput: { estimatedPickupTime: 5 } };
  loader.open(state)();
  expect(hub.selectedRideOptionId).toBe('a');
  expect(estimateInputStore.estimateInput?.requestedPickupTs).toBe(5);

  hub.chooseRideOption('b');
  estimateInputStore.setEstimateInput({ requestedPickupTs: null });
  loader.open(state)();
  expect(hub.selectedRideOptionId).toBe('b');
  expect(estimateInputStore.estimateInput?.requestedPickupTs).toBeNull();
  await settle();
});
