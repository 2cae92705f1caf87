import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { getTimezones } from '@/app/time/organizationTime';
import { pickMoment } from '@/device/pickMoment';
import { DateTime } from '@/domain/time/DateTime';
import { DateTimePicker } from './DateTimePicker';

jest.mock('@/device/pickMoment', () => ({ pickMoment: jest.fn() }));
jest.mock('@/app/time/organizationTime', () => ({
  getTimezones: jest.fn(() => ({})),
  formatTimeAccordingToOrg: ({ value, timeFormat }: { value: DateTime; timeFormat: string }) =>
    value.format(timeFormat),
}));

const draw = (props: Partial<ComponentProps<typeof DateTimePicker>>) => {
  const onChange = jest.fn();
  render(<DateTimePicker onChange={onChange} {...props} />);
  return onChange;
};
const pick = async (row: string, answer?: Date) => {
  jest.mocked(pickMoment).mockResolvedValue(answer);
  await act(async () => fireEvent.press(screen.getByLabelText(row)));
};
const getResult = (onChange: jest.Mock) => onChange.mock.lastCall[0].format('YYYY-MM-DD HH:mm:ss');

test('a picked date keeps the time, a picked time the date; a cancelled dialog keeps both', async () => {
  const value = DateTime('2026-03-10 18:45:20');
  const onChange = draw({ value });

  await pick('Date', DateTime('2026-03-14 03:00').toDate());
  expect(getResult(onChange)).toBe('2026-03-14 18:45:00');
  await pick('Time', DateTime('2026-01-01 07:05').toDate());
  expect(getResult(onChange)).toBe('2026-03-10 07:05:00');
  await pick('Time', undefined);
  expect(onChange).toHaveBeenCalledTimes(2);
});

test('a time on the organisation’s clock stays on the organisation’s day', async () => {
  const timezone = 'Pacific/Auckland';
  jest.mocked(getTimezones).mockReturnValue({ orgTimezone: timezone });
  const value = DateTime.tz('2026-03-10 09:00', timezone);
  const onChange = draw({ value, useOrgTimezone: true });

  await pick('Time', DateTime.tz('2026-03-10 23:30', timezone).toDate());
  expect(pickMoment).toHaveBeenLastCalledWith(expect.objectContaining({ timezone }));
  expect(getResult(onChange)).toBe('2026-03-10 23:30:00');
});
