import { act, render, screen } from '@testing-library/react-native';
import { observer } from 'mobx-react-lite';
import { Text } from 'react-native';
import { Time } from '@/domain/time/Time';
import { withPassingTime } from './passingTime';

test('a text that counts down is drawn when it changes, not at each look at the clock', async () => {
  jest.useFakeTimers({ now: 0 });
  let drawings = 0;
  const Countdown = observer(() => {
    drawings += 1;
    return <Text>{withPassingTime(() => `${5 - Math.floor(Time.getNowTs() / 60)} min`)}</Text>;
  });
  await render(<Countdown />);

  await act(() => jest.advanceTimersByTimeAsync(55_000));
  expect(drawings).toBe(1);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  screen.getByText('4 min');
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  screen.getByText('3 min');
  expect(drawings).toBe(3);
  await screen.unmount();
  expect(jest.getTimerCount()).toBe(0);
});
