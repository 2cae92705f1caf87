/*
 * Checks the message of the cancellation alert, above all how the ride time is worded in it. The
 * clock is held still, and the device's time zone differs from the organisation's, so a text made
 * with the wrong one would fail. The alert and the tracking are replaced by spies that do nothing.
 */
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { getDeviceCalendar } from '@/device/calendar';
import type { Organization } from '@/domain/records/Organization';
import { DateTime } from '@/domain/time/DateTime';
import { loadDateTimeLocale } from '@/domain/time/dateTimeLocales';
import { RequestCompletionAlerts } from './RequestCompletionAlerts';

jest.mock('@/device/calendar');

beforeEach(() => {
  // In Vancouver, at UTC-7 on this date, it is still 23:00 on 11 March.
  jest.useFakeTimers({ now: Date.parse('2026-03-12T06:00Z') });
  jest
    .mocked(getDeviceCalendar)
    .mockReturnValue({ timezone: 'Europe/Oslo', uses24HourClock: false });
  AuthenticatorHelper.organization = { timezone: 'America/Vancouver' } as Organization;
  jest.spyOn(AnalyticsHelper, 'track').mockReturnValue();
});

const readAlert = (rideTime: string) => {
  const alert = jest.spyOn(AlertHelper, 'alert').mockReturnValue();
  // Date.parse gives milliseconds, while the method takes seconds.
  RequestCompletionAlerts.showCancelledAlert(Date.parse(rideTime) / 1000);
  return alert.mock.lastCall?.[1];
};

test('a ride that ended is told by the clock by which it was booked', () => {
  // 06:30 UTC is 23:30 on 11 March in Vancouver, hence "today". Oslo's clock would say 7:30 AM.
  expect(readAlert('2026-03-12T06:30Z')).toContain('Your ride today at 11:30 PM (PDT) was');
});

describe('within the sentence, only a weekday keeps its capital', () => {
  // The locale is shared by all of DateTime, so it is put back for the tests that follow.
  afterEach(() => DateTime.locale('en'));

  // 17:00 UTC is 10:00 in Vancouver. Counted from 11 March there, the 12th is tomorrow and the
  // 13th goes by its weekday.
  test.each([
    ['en', '2026-03-13T17:00Z', 'Friday at 10:00 AM'],
    ['de', '2026-03-13T17:00Z', 'Freitag um 10:00 Uhr'],
    ['fr', '2026-03-12T17:00Z', 'demain à 10:00'],
    ['sv', '2026-03-13T17:00Z', 'på fredag 10:00'],
  ])('%s: %s is %s', (locale, rideTime, text) => {
    loadDateTimeLocale(locale);
    DateTime.locale(locale);
    expect(readAlert(rideTime)).toContain(`Your ride ${text} (PDT) was`);
  });
});
