import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Organization } from '@/domain/records/Organization';
import { getPickupSubtitle } from './getPickupSubtitle';

const NOON = new Date(2026, 2, 10, 12);
const MINUTE = 60;
beforeEach(() => jest.useFakeTimers({ now: NOON }));
afterEach(() => jest.useRealTimers());

const inMinutes = (minutes: number) => NOON.getTime() / 1000 + minutes * MINUTE;
const around = (minTs: number, ts: number, maxTs: number) => ({
  estimatedPickupTime: { minTs, ts, maxTs },
});
const soon = around(inMinutes(8), inMinutes(10), inMinutes(14));
const past = around(inMinutes(-3), inMinutes(-2), inMinutes(-1));
const inThreeDays = around(inMinutes(4320), inMinutes(4330), inMinutes(4340));

test.each([
  { input: {}, estimate: soon, hasWindows: true, text: 'Pickup today in 8 - 14 min' },
  { input: {}, estimate: soon, hasWindows: false, text: 'Pickup today in around 10 min' },
  { input: {}, estimate: past, hasWindows: true, text: 'Pickup today in around 1 min' },
  {
    input: { requestedDropoffTs: inMinutes(4400) },
    estimate: inThreeDays,
    hasWindows: true,
    text: 'Pickup Friday, March 13',
  },
])('$text', ({ input, estimate, hasWindows, text }) => {
  const service = { serviceShowPickupDropoffWindows: hasWindows };
  expect(getPickupSubtitle(input, estimate, service)).toBe(text);
});

test('the day is the organisation’s, where it may be tomorrow already', () => {
  jest.setSystemTime(new Date('2026-03-10T12:00Z'));
  AuthenticatorHelper.organization = { timezone: 'Asia/Tokyo' } as Organization;
  const ts = Date.parse('2026-03-10T16:00Z') / 1000;
  const text = getPickupSubtitle({ requestedPickupTs: ts }, around(ts, ts, ts), null);
  expect(text).toBe('Pickup tomorrow');
});
