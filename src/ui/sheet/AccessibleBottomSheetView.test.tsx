/*
 * Drives the sheet view with a faked screen reader and watches whether it tells the sheet to
 * expand or collapse. Each test draws the view at a snap point, then plays the sheet's part by
 * reporting new positions, or the device's part by switching the reader.
 */
import BottomSheet from '@gorhom/bottom-sheet';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { screenReader } from '@/device/screenReader';
import { AccessibleBottomSheetView } from './AccessibleBottomSheetView';

const expand = jest.spyOn(BottomSheet.prototype, 'expand');
const collapse = jest.spyOn(BottomSheet.prototype, 'collapse');
/**
 * The view's current listener. It does nothing before the view subscribes and again after it
 * unsubscribes, so switching the reader then reaches nobody.
 */
let switchReader: (isEnabled: boolean) => void = () => {};

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(screenReader, 'subscribe').mockImplementation((listener) => {
    switchReader = listener;
    return () => {
      switchReader = () => {};
    };
  });
});

const draw = async (isReaderOn: boolean, index: number) => {
  jest.spyOn(screenReader, 'isEnabled').mockResolvedValue(isReaderOn);
  const onChangePosition = jest.fn();
  render(
    <AccessibleBottomSheetView
      index={index}
      snapPoints={['30%', '90%']}
      onChangePosition={onChangePosition}
      getHeader={(_, position) => <Text>at {position}</Text>}
    >
      <Text>Tickets</Text>
    </AccessibleBottomSheetView>,
  );
  // Lets the answer of isEnabled arrive, and the view act on it, before a test looks.
  await act(async () => {});
  // Calls the handler the view gave the sheet, as if the sheet had come to rest there. The async
  // act also waits for the reader check that a new position sets off.
  const report = (position: number) =>
    act(async () => screen.UNSAFE_getByType(BottomSheet).props.onChange(position));
  return { onChangePosition, report };
};

test('without a screen reader the sheet stays where the rider drags it', async () => {
  const { onChangePosition, report } = await draw(false, 0);
  await report(1);
  await report(0);
  expect(onChangePosition.mock.calls).toEqual([[1], [0]]);
  expect(expand).not.toHaveBeenCalled();
});

test('with a screen reader an open sheet opens fully, and again when it is moved lower', async () => {
  const { report } = await draw(true, 0);
  // Not counted, because opening moves the position from 0 to 1, and that change runs the check
  // and expands once more.
  expect(expand).toHaveBeenCalled();
  await report(1);
  // Forgets the calls made while opening, so the next one can only come from the move down to 0.
  expand.mockClear();
  await report(0);
  expect(expand).toHaveBeenCalled();
});

test('with a screen reader a closed sheet stays closed until it is opened', async () => {
  const { report } = await draw(true, -1);
  act(() => switchReader(true));
  expect(expand).not.toHaveBeenCalled();
  expect(screen.queryByText('Tickets')).toBeNull();

  await report(0);
  expect(expand).toHaveBeenCalled();
  expect(screen.getByText('Tickets')).toBeTruthy();
  expand.mockClear();
  await report(-1);
  // Closing has ended the subscription, so the switch must not bring the sheet back.
  act(() => switchReader(true));
  expect(expand).not.toHaveBeenCalled();
});

test('an open sheet follows the screen reader being switched on and off', async () => {
  await draw(false, 0);
  act(() => switchReader(true));
  // The first check found the reader off, so this one call comes from the switch.
  expect(expand).toHaveBeenCalledTimes(1);
  act(() => switchReader(false));
  expect(collapse).toHaveBeenCalledTimes(1);
});

test('a low sheet rises for a rider who comes into it by keyboard', async () => {
  const { report } = await draw(false, 0);
  await report(1);
  // The event climbs from the text to the focus handler around the sheet. At position 1 that
  // handler has nothing to raise.
  fireEvent(screen.getByText('Tickets'), 'focus');
  expect(expand).not.toHaveBeenCalled();
  await report(0);
  fireEvent(screen.getByText('Tickets'), 'focus');
  expect(expand).toHaveBeenCalled();
});
