import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { DateTime } from '@/domain/time/DateTime';
import { pickMoment } from './pickMoment';

test('a dialog goes by the zone data of the app, as those of a phone may be older', async () => {
  const open = jest.spyOn(DateTimePickerAndroid, 'open').mockImplementation(() => {});
  const timezone = 'Europe/Oslo';
  // On the day before the clocks go forward.
  const value = DateTime.tz('2027-03-27 23:30', timezone).toDate();
  const maximum = DateTime.tz('2027-04-01', timezone).toDate();
  const answer = pickMoment({ mode: 'date', value, maximum, timezone });
  expect(open).toHaveBeenCalledWith(
    expect.objectContaining({
      timeZoneName: 'GMT+01:00',
      maximumDate: new Date('2027-04-01T00:00+01:00'),
    }),
  );

  open.mock.lastCall![0].onValueChange!({} as never, new Date('2027-03-29T23:30+01:00'));
  expect(DateTime.tz(await answer, timezone).format('D HH:mm')).toBe('29 23:30');
});
