import { act, render, screen, userEvent } from '@testing-library/react-native';
import { DecisiveButton } from './DecisiveButton';

jest.useFakeTimers();

test('a second tap on the button before, which lay at the same place, pays for nothing', async () => {
  const pay = jest.fn();
  const tap = () => userEvent.press(screen.getByRole('button', { name: 'Pay' }));
  render(<DecisiveButton title="Pay" onPress={pay} />);
  await act(async () => jest.advanceTimersByTime(300));
  await tap();
  expect(pay).not.toHaveBeenCalled();

  await act(async () => jest.advanceTimersByTime(300));
  await tap();
  expect(pay).toHaveBeenCalledTimes(1);
});
