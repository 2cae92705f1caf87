import { NavigationContext, type NavigationProp } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { screenReader } from '@/device/screenReader';
import { useReadingStart } from './useReadingStart';

const focus = jest.spyOn(screenReader, 'focus').mockImplementation();
const isTyping = jest.spyOn(screenReader, 'isTyping');
const slideIn = () => act(() => jest.advanceTimersByTimeAsync(500));

let comeToFront: () => void;
const navigation: Partial<NavigationProp<object>> = {
  addListener: (_, listener) => {
    comeToFront = listener as () => void;
    return () => {};
  },
};
const Title = () => <Text ref={useReadingStart()}>Account</Text>;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(screenReader, 'isEnabled').mockResolvedValue(true);
  isTyping.mockReturnValue(false);
  focus.mockClear();
});
afterEach(() => jest.useRealTimers());

const draw = (isFocused: boolean) => {
  const value = { ...navigation, isFocused: () => isFocused };
  render(
    <NavigationContext value={value as ComponentProps<typeof NavigationContext>['value']}>
      <Title />
    </NavigationContext>,
  );
};

test('a screen reader begins at the title, each time it comes to the front', async () => {
  draw(true);
  await slideIn();
  expect(focus).toHaveBeenCalledTimes(1);

  comeToFront();
  await slideIn();
  expect(focus).toHaveBeenCalledTimes(2);
});

test('what is drawn behind another screen waits until that has gone', async () => {
  draw(false);
  await slideIn();
  expect(focus).not.toHaveBeenCalled();

  comeToFront();
  await slideIn();
  expect(focus).toHaveBeenCalledTimes(1);
});

test('a rider who types is left where they are', async () => {
  isTyping.mockReturnValue(true);
  draw(true);
  await slideIn();
  expect(focus).not.toHaveBeenCalled();
});

test('a title that goes while the phone is asked for its screen reader is left alone', async () => {
  let answer = (_: boolean) => {};
  jest
    .spyOn(screenReader, 'isEnabled')
    .mockReturnValue(new Promise((resolve) => (answer = resolve)));
  draw(true);
  await slideIn();
  screen.unmount();
  await act(async () => answer(true));
  expect(focus.mock.calls).toEqual([[null]]);
});
