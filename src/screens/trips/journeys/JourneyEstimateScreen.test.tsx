import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { AppState } from 'react-native';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { noteOffer } from '@/app/booking/offerAge';
import { purchaseJourney } from '@/app/journeys/purchaseJourney';
import { HomeRouter } from '@/app/navigation/HomeRouter';
import { getNativeObjectExtensions } from '@/app/requests/customFields';
import { ServiceStore } from '@/app/services/ServiceStore';
import type { Journey } from '@/domain/records/Journey';
import type { Service } from '@/domain/records/Service';
import { JourneyEstimateScreen } from './JourneyEstimateScreen';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));
jest.mock('@/app/requests/customFields');
jest.mock('@/app/journeys/purchaseJourney');
const alert = jest.spyOn(AlertHelper, 'alert').mockImplementation();

const ride = (serviceId: string) => ({
  mode: 'onDemand',
  serviceId,
  serviceName: 'Flex',
  fare: { cost: 500, total: 500, currency: 'cad' },
  estimatedPickupTime: { ts: 0, maxTs: 0 },
  estimatedDropoffTime: { ts: 0, maxTs: 0 },
});

const TIMES = { scheduledStartTs: 0, scheduledEndTs: 1200 };

const draw = (...legs: object[]) => {
  const state = { journey: { id: 'trip', legs, ...TIMES }, estimateInput: {} };
  render(
    <HomeRouter initialEntries={['/estimate', { pathname: '/journey', state }]}>
      <JourneyEstimateScreen handleNavigateReturnTrip={jest.fn()} />
    </HomeRouter>,
  );
};

test('every ride must have its service and a way to pay before anything is booked', () => {
  const takesCards = { enabledPaymentMethodTypes: ['cards'] } as Service;
  runInAction(() => {
    ServiceStore.servicesMap = new Map([['open', takesCards]]);
  });
  draw(ride('open'), ride('open'), ride('closed'));
  fireEvent.press(screen.getByRole('button', { name: 'Book Your Trip' }));
  expect(alert.mock.calls.map(([title, message]) => [title, message])).toEqual([
    ['Payment method required', expect.any(String)],
    ['Something went wrong', 'Service cannot be found'],
  ]);
  expect(getNativeObjectExtensions).not.toHaveBeenCalled();
});

test.each([
  { type: 'PaymentMethodError', isOfferGone: false },
  { type: 'PriceChange', isOfferGone: true },
  { type: 'TooLate', isOfferGone: true },
] as const)('a rider who got nothing may try again: $type', async ({ type, isOfferGone }) => {
  jest.mocked(getNativeObjectExtensions).mockResolvedValue({});
  const reason = { type, message: 'Sorry' };
  jest.mocked(purchaseJourney).mockResolvedValueOnce({ success: false, reason });
  runInAction(() => {
    ServiceStore.servicesMap = new Map([['open', {} as Service]]);
  });
  draw(ride('open'));
  await act(async () => fireEvent.press(screen.getByTestId('bookTripButton')));
  expect(alert).toHaveBeenLastCalledWith('Payment Error', 'Sorry', expect.anything(), {
    cancelable: false,
  });
  expect(screen.queryByTestId('bookTripButton') === null).toBe(isOfferGone);
});

test('a booking counts though its record names no rides yet', async () => {
  jest.mocked(getNativeObjectExtensions).mockResolvedValue({});
  const value = { id: 'trip', requestIds: null, legs: [], ...TIMES } as unknown as Journey;
  jest.mocked(purchaseJourney).mockResolvedValueOnce({ success: true, value });
  alert.mockClear();
  draw(ride('open'));
  await act(async () => fireEvent.press(screen.getByTestId('bookTripButton')));
  expect(purchaseJourney).toHaveBeenCalled();
  expect(alert).not.toHaveBeenCalled();
});

describe('an offer that has run out', () => {
  const start = Date.now();
  const letPass = (minutes: number) => jest.setSystemTime(start + minutes * 60_000);
  beforeEach(() => {
    jest.useFakeTimers({ now: start });
    noteOffer({ id: 'fare' }, start);
  });
  afterEach(() => jest.useRealTimers());

  test('leads whoever comes back to those of now', async () => {
    const listen = jest.spyOn(AppState, 'addEventListener');
    draw({ ...ride('open'), estimateId: 'fare' });
    const change = listen.mock.lastCall![1];
    letPass(9);
    await act(async () => change('active'));
    expect(screen.getByTestId('bookTripButton')).toBeOnTheScreen();
    letPass(11);
    await act(async () => change('active'));
    expect(screen.queryByTestId('bookTripButton')).toBeNull();
  });

  test('is never charged', async () => {
    jest.mocked(getNativeObjectExtensions).mockResolvedValue({});
    jest.mocked(purchaseJourney).mockClear();
    draw({ ...ride('open'), estimateId: 'fare' });
    letPass(11);
    await act(async () => fireEvent.press(screen.getByTestId('bookTripButton')));
    expect(purchaseJourney).not.toHaveBeenCalled();
    expect(screen.queryByTestId('bookTripButton')).toBeNull();
  });
});

test('whoever presses twice, or leaves while the booking runs, books once', async () => {
  jest.mocked(getNativeObjectExtensions).mockResolvedValue({});
  jest
    .mocked(purchaseJourney)
    .mockReset()
    .mockReturnValue(new Promise(() => {}));
  runInAction(() => {
    ServiceStore.servicesMap = new Map([['open', {} as Service]]);
  });
  const book = async () => {
    draw(ride('open'));
    await act(async () => {
      fireEvent.press(screen.getByTestId('bookTripButton'));
      fireEvent.press(screen.getByTestId('bookTripButton'));
    });
    screen.unmount();
  };
  await book();
  await book();
  expect(purchaseJourney).toHaveBeenCalledTimes(1);
});

test('a journey without a ride has nothing to book', () => {
  draw({ mode: 'walk', duration: 4 }, { mode: 'bus', startTs: 0, endTs: 600 });
  expect(screen.queryByRole('button', { name: 'Book Your Trip' })).toBeNull();
});
