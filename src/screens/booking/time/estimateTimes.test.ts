import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Organization } from '@/domain/records/Organization';
import { getFormattedTimeString } from './estimateTimes';

jest.mock('@/device/calendar', () => ({
  getDeviceCalendar: () => ({ timezone: 'UTC', uses24HourClock: true }),
}));
AuthenticatorHelper.organization = { timezone: 'UTC' } as Organization;

const at = (time: string) => Date.parse(`2026-12-14T${time}Z`) / 1000;

test.each([
  ['10:02:10', '10:02:50', true, 'Pickup 10:02'],
  ['10:00:00', '10:10:00', true, 'Pickup 10:00 – 10:10'],
  ['10:00:00', '10:10:00', false, 'Pickup around 10:02'],
])('a pickup from %s to %s, with its window: %s', (from, to, showWindows, text) => {
  const told = getFormattedTimeString(at(from), at(to), at('10:02:30'), showWindows, 'Pickup');
  expect(told).toBe(text);
});
