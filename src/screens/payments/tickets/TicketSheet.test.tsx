import BottomSheet from '@gorhom/bottom-sheet';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { type GestureResponderEvent, Text } from 'react-native';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { screenReader } from '@/device/screenReader';
import type { Organization } from '@/domain/records/Organization';
import { TicketGoToConfirmPurchaseButton } from './buying/TicketGoToConfirmPurchaseButton';
import { TicketSheet, type TicketSheetRef } from './TicketSheet';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const draw = async (press?: GestureResponderEvent) => {
  const ref = createRef<TicketSheetRef>();
  const onClosed = jest.fn();
  render(
    <TicketSheet ref={ref} onClosed={onClosed}>
      <Text>Pay</Text>
    </TicketSheet>,
  );
  await act(async () => ref.current?.open(press));
  expect(screen.getByText('Pay')).toBeTruthy();
  return { ref, onClosed };
};

test('a sheet that ignores being closed while its screen is laid out goes all the same', async () => {
  jest.spyOn(BottomSheet.prototype, 'close').mockImplementation(() => {});
  const { ref, onClosed } = await draw();
  await act(async () => ref.current?.close());
  await act(async () => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Pay')).toBeNull();
  expect(onClosed).toHaveBeenCalledTimes(1);
});

test('a sheet that is opened again while it closes stays open', async () => {
  const { ref, onClosed } = await draw();
  await act(async () => ref.current?.close());
  await act(async () => ref.current?.open());
  await act(async () => jest.advanceTimersByTime(1000));
  expect(screen.getByText('Pay')).toBeTruthy();
  expect(onClosed).not.toHaveBeenCalled();
});

test('a sheet that slides away takes no second tap', async () => {
  const { ref } = await draw();
  const pay = jest.fn();
  screen.rerender(
    <TicketSheet ref={ref}>
      <Text onPress={pay}>Pay</Text>
    </TicketSheet>,
  );
  fireEvent.press(screen.getByText('Pay'));
  await act(async () => ref.current?.close());
  fireEvent.press(screen.getByText('Pay'));
  expect(pay).toHaveBeenCalledTimes(1);
});

test('a screen reader goes back to what opened the sheet', async () => {
  jest.spyOn(screenReader, 'isEnabled').mockResolvedValue(true);
  const focus = jest.spyOn(screenReader, 'focus').mockImplementation();
  const press = { currentTarget: {} } as GestureResponderEvent;
  const { ref } = await draw(press);
  expect(focus).not.toHaveBeenCalled();
  await act(async () => ref.current?.close());
  await act(async () => jest.advanceTimersByTime(1000));
  expect(focus).toHaveBeenCalledWith(press.currentTarget);
});

test('the button that opens the confirmation tells the sheet where to go back to', () => {
  AuthenticatorHelper.organization = { currency: 'cad' } as Organization;
  const open = jest.fn();
  render(
    <TicketGoToConfirmPurchaseButton
      ticketConfiguration={{
        ticketOptions: [{ name: 'City' }],
        expiryOptions: [{ name: 'Hour', type: 'duration', durationSeconds: 3600 }],
        riderOptions: [{ name: 'Adult' }],
        cost: { City: { Hour: { Adult: 250 } } },
      }}
      formFields={{
        ticketOptionName: 'City',
        expiryOptionName: 'Hour',
        riderOptionMap: new Map([['Adult', 1]]),
      }}
      onPress={open}
    />,
  );
  const press = { currentTarget: {} };
  fireEvent.press(screen.getByRole('button', { name: 'Buy 1 Ticket' }), press);
  expect(open).toHaveBeenCalledWith(press);
});
