import { fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { links } from '@/device/links';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { ServiceStore, type ServiceEntry } from '@/app/services/ServiceStore';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { PaymentMethodType } from '@/domain/records/PaymentMethodType';
import type { Request } from '@/domain/records/Request';
import { MINUTE } from '@/domain/time/units';
import { mappedRequest } from '../../../../test/mappedRequest';
import { RequestCard } from './RequestCard';

jest.mock('@/ui/navigation/useNavigateToScreen', () => ({ useNavigateToScreen: () => () => {} }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));

const now = 1_770_000_000;
const vehicle = {
  id: 'bus',
  color: 'Blue',
  make: 'Tallberg',
  model: 'City 8',
  licensePlate: 'HT 4071',
};
const ride = {
  ...mappedRequest(),
  status: RequestStatus.Accepted,
  serviceId: 'town',
  serviceBrand: { name: 'Town bus', photoUrl: '' },
  driver: { id: 'amara', firstName: 'Amara', lastName: 'Okafor', photoUrl: null },
  scheduledPickupTs: now + 5 * MINUTE,
  dropoffEta: now + 20 * MINUTE,
  dropoffEtaLatest: now + 25 * MINUTE,
  estimatedPickupTime: { ts: now, minTs: now, maxTs: now },
  estimatedDropoffTime: { ts: now, minTs: now, maxTs: now },
  riders: [
    { type: 'adult', count: 2 },
    { type: 'child', count: 1 },
  ],
  accessibilityFeatures: [],
  fare: { cost: 400, total: 400, discount: 0, currency: 'cad' },
  fareRedemptions: [],
} as unknown as Request;

const showDriver = (showDriverProfileToRiders: boolean) =>
  runInAction(() => {
    ServiceStore.servicesMap = new Map([['town', { showDriverProfileToRiders } as ServiceEntry]]);
  });
const openCancellation = jest.fn();
const draw = (fields: Partial<Request>) =>
  render(
    <RequestCard
      request={{ ...ride, ...fields }}
      vehicle={vehicle}
      mapRef={{ current: null }}
      isShowingTopButtons={false}
      handleBackPress={() => {}}
      handleNavigateRequestCancellation={openCancellation}
      handleNavigateRequestRiderOptions={() => {}}
      handleNavigateRequestAccessibilityOptions={() => {}}
      handleNavigateDiscountDetails={() => {}}
    />,
  );

beforeEach(() => {
  jest.useFakeTimers({ now: now * 1000 });
  showDriver(true);
});
afterEach(() => jest.useRealTimers());

test.each([
  { status: RequestStatus.Accepted, title: 'Driver arrives in 5 min', canChange: true },
  { status: RequestStatus.Arriving, title: 'Driver is arriving', canChange: true },
  { status: RequestStatus.Arriving, pickupEta: now - 60, title: 'Driver is Here', canChange: true },
  { status: RequestStatus.InProgress, title: 'Dropoff in 20 min', canChange: false },
  { status: RequestStatus.ServiceDisruption, title: 'Connecting with your ride', canChange: false },
])('$status reads "$title"', async ({ title, canChange, ...fields }) => {
  await draw({ pickupEta: null, ...fields });
  expect(screen.getByText(title)).toBeTruthy();
  expect(screen.getByText('2 adults, 1 child')).toBeTruthy();
  expect(!!screen.queryByText('Cancel Ride')).toBe(canChange);
  expect(!!screen.queryByText('Edit')).toBe(canChange);
});

test('names the driver where the service shows them, and nobody before both arrivals are known', async () => {
  const { unmount } = await draw({});
  expect(screen.getByText('Amara')).toBeTruthy();
  await unmount();

  showDriver(false);
  const { unmount: unmountNext } = await draw({});
  expect(screen.queryByText('Amara')).toBeNull();
  expect(screen.getByText('Blue Tallberg City 8')).toBeTruthy();
  await unmountNext();

  await draw({ dropoffEtaLatest: null });
  expect(screen.queryByText('HT 4071')).toBeNull();
});

test.each([
  { inSeconds: 38 * MINUTE, text: null },
  { inSeconds: 37.5 * MINUTE, text: 'See vehicle on map in 29 min' },
  { inSeconds: 9 * MINUTE, text: 'See vehicle on map in 1 min' },
  { inSeconds: 9 * MINUTE - 1, text: null },
])('a pickup in $inSeconds s: $text', async ({ inSeconds, text }) => {
  await draw({ scheduledPickupTs: now + inSeconds });
  const pill = screen.queryByText(/See vehicle/);
  expect(pill?.props.children ?? null).toBe(text);
});

test.each([
  { fields: { paymentMethodId: 'card' }, name: 'Visa • 4242' },
  { fields: { paymentMethodId: 'gone', paymentMethodTypeId: 'cards' }, name: 'Cards' },
  { fields: { paymentMethodId: 'gone' }, name: null },
  { fields: { chargeId: 'paid' }, name: null },
  { fields: {}, name: 'Pay in vehicle' },
])('a ride with $fields is paid by $name', async ({ fields, name }) => {
  runInAction(() => {
    PaymentMethodTypeStore.paymentMethodTypes = [
      { id: 'cards', name: 'Cards' } as PaymentMethodType,
    ];
    PaymentMethodStore.paymentMethods = [
      { id: 'card', brand: 'visa', last4Digits: '4242' } as PaymentMethod,
    ];
  });
  await draw({ paymentMethodId: null, paymentMethodTypeId: null, chargeId: null, ...fields });
  const names = ['Visa • 4242', 'Cards', 'Pay in vehicle'];
  expect(names.filter((each) => screen.queryByText(each))).toEqual(name ? [name] : []);
});

test('a ride at an outside provider opens there, also by an address without a scheme', async () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue(undefined as never);
  await draw({ externalUrl: 'ride.lyft.com/7' });
  fireEvent.press(screen.getByText('View this ride in Lyft'));
  fireEvent.press(screen.getByText('Contact driver'));
  expect(open.mock.calls).toEqual([['https://ride.lyft.com/7'], ['https://ride.lyft.com/7']]);
});
