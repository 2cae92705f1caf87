import type { EstimateInput } from '@/app/booking/EstimateInput';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { EstimateService } from '@/domain/records/EstimateService';
import type { Organization } from '@/domain/records/Organization';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { PaymentMethodType } from '@/domain/records/PaymentMethodType';
import type { FareTarget } from '@/domain/rules/FareSemantics';
import { getPaymentMethodInfo } from './getPaymentMethodInfo';
import { getTimeTitle } from './ScheduleControl';

jest.mock('@/device/calendar', () => ({
  getDeviceCalendar: () => ({ timezone: 'UTC', uses24HourClock: true }),
}));

const { AllowBookingWithoutPaymentMethod: WITHOUT, PaymentMethodTypesInDodudEru: TYPES } =
  FeatureFlag;
const setUp = (...featureFlags: string[]) => {
  AuthenticatorHelper.organization = { featureFlags, timezone: 'America/Toronto' } as Organization;
};
const fare = (cost: number, total = cost) =>
  ({ fare: { cost, total, discount: cost - total }, fareRedemptions: [] }) as unknown as FareTarget;

beforeAll(() => {
  PaymentMethodTypeStore.paymentMethodTypes = [
    { id: 'cards', name: 'Cards', paymentProvider: {} },
    { id: 'cash', name: 'Cash', paymentProvider: null, isDefault: true },
  ] as PaymentMethodType[];
  for (const [id, brand] of [
    ['visa', 'visa'],
    ['wallet', 'wallet'],
    ['transit', 'kavelo'],
  ]) {
    PaymentMethodStore.create({
      ...{ id, brand, paymentMethodTypeId: 'cards', last4Digits: '4242' },
    } as PaymentMethod);
  }
});

const card = { paymentMethodId: 'visa' };
const cash = { paymentMethodTypeId: 'cash' };
const cardsOnly = { serviceEnabledPaymentMethodTypes: ['cards'] };
const cashOnly = { serviceEnabledPaymentMethodTypes: ['cash'] };
const tips = { ...cardsOnly, serviceIsTippingEnabled: true };

test.each<{
  ride: string;
  input?: EstimateInput;
  service?: Partial<EstimateService>;
  estimate?: FareTarget;
  flags?: string[];
  told: string;
  isFine?: boolean;
}>([
  { ride: 'a free ride, whatever is missing', service: cardsOnly, estimate: fare(0), told: 'Free' },
  { ride: 'no card where one is needed', service: cardsOnly, told: 'Select', isFine: false },
  {
    ride: 'no card where it may wait',
    service: cardsOnly,
    flags: [WITHOUT],
    told: 'Pay in vehicle',
  },
  { ride: 'a promotion', input: card, service: cardsOnly, estimate: fare(900, 0), told: 'Free' },
  {
    ride: 'a transit card where tips are paid',
    input: { paymentMethodId: 'transit' },
    service: tips,
    told: 'Not Available',
    isFine: false,
  },
  {
    ride: 'a wallet where tips are paid',
    input: { paymentMethodId: 'wallet' },
    service: tips,
    flags: [TYPES],
    told: 'Wallet • 4242',
  },
  {
    ride: 'no card where tips are paid, but cash goes',
    service: { ...cashOnly, serviceIsTippingEnabled: true, serviceIsCashEnabled: true },
    told: 'Pay in vehicle',
  },
  { ride: 'a card', input: card, service: tips, estimate: fare(900), told: 'Visa • 4242' },
  {
    ride: 'a card where only cash goes',
    input: card,
    service: cashOnly,
    flags: [TYPES],
    told: 'Visa • 4242',
    isFine: false,
  },
  { ride: 'cash', input: cash, service: cashOnly, flags: [TYPES], told: 'Cash' },
  {
    ride: 'cash where only cards go',
    input: cash,
    service: cardsOnly,
    flags: [TYPES, WITHOUT],
    told: 'Cash',
    isFine: false,
  },
])('$ride: "$told"', ({ input = {}, service, estimate, flags = [], told, isFine = true }) => {
  setUp(...flags);
  const info = getPaymentMethodInfo({
    input,
    service: service as EstimateService,
    estimate: estimate ?? null,
    isJourneySelected: false,
  });
  expect(info).toMatchObject({ title: told, isAllowedToProceed: isFine });
});

test('the day of a ride goes by the same clock as its time', () => {
  setUp();
  jest.useFakeTimers({ now: Date.parse('2026-12-16T18:00Z') });
  const requestedDropoffTs = Date.parse('2026-12-17T03:30Z') / 1000;
  expect(getTimeTitle({ requestedDropoffTs })).toMatch(/^Arrive today at 22:30/);
  expect(getTimeTitle({})).toBe('Now');
});
