import { AlertHelper } from '@/app/alerts/AlertHelper';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { getDeviceCalendar } from '@/device/calendar';
import type { Organization } from '@/domain/records/Organization';
import { RequestCompletionAlerts } from './RequestCompletionAlerts';

jest.mock('@/device/calendar');

test('a ride that ended is told by the clock by which it was booked', () => {
  jest.useFakeTimers({ now: Date.parse('2026-03-12T06:00Z') });
  jest
    .mocked(getDeviceCalendar)
    .mockReturnValue({ timezone: 'Europe/Oslo', uses24HourClock: false });
  AuthenticatorHelper.organization = { timezone: 'America/Vancouver' } as Organization;
  jest.spyOn(AnalyticsHelper, 'track').mockReturnValue();
  const alert = jest.spyOn(AlertHelper, 'alert').mockReturnValue();

  RequestCompletionAlerts.showNDAAlert(Date.parse('2026-03-12T06:30Z') / 1000);
  expect(alert.mock.calls[0]?.[1]).toContain('Today at 11:30 PM (PDT)');
});
