import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { screenReader } from '@/device/screenReader';
import { Counter } from './Counter';
import { CounterField } from './CounterField';

jest.mock('@/device/screenReader', () => ({ screenReader: { announce: jest.fn() } }));

/** Screen readers hear the value from the counter as a whole. */
const HIDDEN = { includeHiddenElements: true };

const draw = (props: Partial<ComponentProps<typeof Counter>>) => {
  const onChange = jest.fn();
  render(<Counter config={{ min: 0, max: 4 }} value={2} onChange={onChange} {...props} />);
  return onChange;
};
const swipe = (actionName: string) =>
  fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', { nativeEvent: { actionName } });
const press = (button: string) => fireEvent.press(screen.getByTestId(button));

test('steps both ways and stops at its bounds', async () => {
  const onChange = draw({ value: 4 });
  press('increaseButton');
  expect(onChange).not.toHaveBeenCalled();
  await act(async () => press('decreaseButton'));
  expect(onChange).toHaveBeenCalledWith(3);
});

test('waits for a slow step, and lets the other side work meanwhile', async () => {
  let finish = () => {};
  const onChange = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  draw({ onChange });

  press('increaseButton');
  press('increaseButton');
  expect(onChange).toHaveBeenCalledTimes(1);
  press('decreaseButton');
  expect(onChange).toHaveBeenLastCalledWith(1);

  await act(async () => finish());
  press('increaseButton');
  expect(onChange).toHaveBeenCalledTimes(3);
});

test('works again after a step that failed', async () => {
  const onChange = jest.fn().mockRejectedValue(new Error('offline'));
  draw({ onChange });
  await act(async () => press('increaseButton'));
  await act(async () => press('increaseButton'));
  expect(onChange).toHaveBeenCalledTimes(2);
});

test('of several counters in a form each is found by its key', () => {
  const counter = (key: string, value: number) => (
    <CounterField
      fieldKey={key}
      label={key}
      config={{ min: 0, max: 4 }}
      value={value}
      onChange={() => {}}
    />
  );
  render(
    <>
      {counter('adult', 0)}
      {counter('child', 1)}
    </>,
  );
  expect(within(screen.getByTestId('child')).getByText('1', HIDDEN)).toBeTruthy();
});

test('is one element for a screen reader, which hears the value and the limit', async () => {
  const onChange = draw({ itemLabel: 'Riders', disableDecrement: true });
  expect(screen.getByLabelText('Riders counter, current value 2')).toBeTruthy();
  expect(screenReader.announce).toHaveBeenLastCalledWith('2');

  swipe('decrement');
  expect(onChange).not.toHaveBeenCalled();
  expect(screenReader.announce).toHaveBeenLastCalledWith('Minimum counter value reached');
  await act(async () => swipe('increment'));
  expect(onChange).toHaveBeenCalledWith(3);
});
