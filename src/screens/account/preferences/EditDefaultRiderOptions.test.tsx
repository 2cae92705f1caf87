import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { UserMeHelper } from '@/app/signin/UserMeHelper';
import type { Rider } from '@/domain/records/Rider';
import { EditDefaultRiderOptions } from './EditDefaultRiderOptions';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ goBack: jest.fn(), isFocused: () => true }),
}));
jest.mock('@/ui/confirmation/showConfirmation', () => ({ showConfirmation: jest.fn() }));

test('riders are saved once, and the button shows that it works', async () => {
  runInAction(() => (AuthenticatorHelper.rider = { id: '1' } as Rider));
  let answer = () => {};
  const update = jest
    .spyOn(UserMeHelper, 'updateUserProfile')
    .mockImplementation(() => new Promise((resolve) => (answer = resolve)));
  await render(<EditDefaultRiderOptions />);
  const button = screen.getByRole('button', { name: 'Confirm Riders' });
  await fireEvent.press(button);
  await fireEvent.press(button);
  expect(button).toBeBusy();
  expect(update).toHaveBeenCalledTimes(1);

  await act(async () => answer());
  expect(button).not.toBeBusy();
});
