import { act, render, screen } from '@testing-library/react-native';
import { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { EstimateStore } from '@/app/booking/EstimateStore';
import { DateTime } from '@/domain/time/DateTime';
import { ScheduleControl } from './ScheduleControl';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));

test('a trip planned for tomorrow is one for today after midnight', async () => {
  jest.useFakeTimers({ now: DateTime('2026-03-11 23:59:50').valueOf() });
  await render(
    <ScheduleControl
      estimateStore={new EstimateStore()}
      estimateInputStore={new EstimateInputStore()}
      estimatesUserInput={{ requestedPickupTs: DateTime('2026-03-12 08:30').unix() }}
      isDisabled={false}
    />,
  );
  expect(screen.getByText(/tomorrow/)).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(screen.getByText(/today/)).toBeOnTheScreen();
});
