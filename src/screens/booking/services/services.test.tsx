import { fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { EstimateStore } from '@/app/booking/EstimateStore';
import type { ServiceEstimate } from '@/app/booking/ServiceEstimate';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { ConditionalEligibility } from '@/domain/records/BookingOptions';
import type { EstimateService } from '@/domain/records/EstimateService';
import type { Organization } from '@/domain/records/Organization';
import { HOUR } from '@/domain/time/units';
import { RideOptionsCardServiceInfo } from './RideOptionsCardServiceInfo';
import { ServiceHours } from './ServiceHours';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));
jest.mock('@/device/calendar', () => ({
  getDeviceCalendar: () => ({ timezone: 'UTC', uses24HourClock: true }),
}));

const at = (time: string) => Date.parse(`2026-12-16T${time}Z`) / 1000;
const arriveBy = (time: string) => ({ requestedDropoffTs: at(time) });
const window = (time: string) => ({ ts: at(time), minTs: at(time), maxTs: at(time) });
const service = { serviceId: 'a', serviceName: 'Flex' } as EstimateService;
const estimate = {
  intentType: 'arriveBy',
  estimatedPickupTime: window('10:00'),
  estimatedDropoffTime: window('10:30'),
  fare: { cost: 500, total: 500, discount: 0, currency: 'cad' },
  fareRedemptions: [],
} as unknown as ServiceEstimate;

const setFlags = (...featureFlags: string[]) =>
  runInAction(() => {
    AuthenticatorHelper.organization = { timezone: 'UTC', featureFlags } as Organization;
  });

const draw = async (offer: ServiceEstimate | null, error?: Error) => {
  const store = new EstimateStore();
  runInAction(() => {
    store.estimateResponseMap.set('a', offer);
    if (error) store.estimateErrorMap.set('a', error);
  });
  const handleSelectedService = jest.fn();
  const props = { service, estimateStore: store, selected: false, handleSelectedService };
  await render(<RideOptionsCardServiceInfo {...props} />);
  await fireEvent.press(screen.getByText('Flex'));
  return handleSelectedService.mock.calls.length === 1;
};

test.each([
  { what: 'an offer', flags: [], offer: estimate, texts: ['Dropoff around 10:30', '$5.00'] },
  {
    what: 'its pickup, where the agency wants that',
    flags: ['displayOnlyPickupTimeInRideOptions'],
    offer: estimate,
    texts: ['Pickup around 10:00', '$5.00'],
  },
  { what: 'nothing', flags: [], offer: null, texts: ['No rides available'] },
  { what: 'a failure', flags: [], offer: null, error: new Error('Full.'), texts: ['Full.'] },
])('a service tells of $what', async ({ flags, offer, error, texts }) => {
  setFlags(...flags);
  expect(await draw(offer, error)).toBe(offer !== null);
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
});

test('a rider learns why they may not book a service', async () => {
  setFlags('conditionalEligibility');
  const restriction = (type: string, subject: string, min: number, max: number) => ({
    ...{ isMet: false, groupId: 'g' },
    approvalDetails: { type, fields: { type: subject, min, max } },
  });
  const conditionalEligibility = {
    approvals: [
      restriction('riderType', 'senior', 2, 2),
      restriction('accessibilityFeature', 'bike', 0, 0),
    ],
    groupConditions: [{ isMet: false, condition: { name: 'After dark' } }],
  } as unknown as ConditionalEligibility;
  expect(await draw({ ...estimate, conditionalEligibility })).toBe(false);
  for (const text of ['Senior rider is required', 'Bike is not approved', '• After dark']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  expect(screen.queryByText('$5.00')).toBeNull();
});

const closed = ['Outside of service hours', 'today 07:00 - 19:00', 'No rides available'];
const closedUntilTomorrow = ['Outside of service hours', 'tomorrow 07:00 - 19:00'];
const busy = ['No rides available', /really busy/];
const passed = ['No rides available', /no service at the time you chose/];

test.each([
  { now: '06:00', asked: 'to leave now', input: {}, texts: closed },
  { now: '10:00', asked: 'to leave now', input: {}, texts: busy },
  { now: '10:00', asked: 'to arrive at 03:00', input: arriveBy('03:00'), texts: closed },
  {
    now: '20:00',
    asked: 'to arrive at 03:00',
    input: arriveBy('03:00'),
    texts: closedUntilTomorrow,
  },
  { now: '11:00', asked: 'to arrive at noon', input: arriveBy('12:00'), texts: busy },
  { now: '12:01', asked: 'to arrive at noon', input: arriveBy('12:00'), texts: passed },
])('a rider who at $now asks $asked learns why nothing comes', async ({ now, input, texts }) => {
  jest.useFakeTimers({ now: at(now) * 1000 });
  setFlags();
  const serviceTimeRules = [{ days: 'everyday' as const, startTs: 7 * HOUR, endTs: 19 * HOUR }];
  const services = [
    { ...service, serviceTimeRules },
    { ...service, serviceId: 'b', serviceTimeRules: [] },
  ];
  await render(<ServiceHours estimatesUserInput={input} estimateServices={services} />);
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
});
