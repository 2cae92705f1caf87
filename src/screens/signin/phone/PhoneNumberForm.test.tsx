import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { LanguageHelper } from '@/app/texts/LanguageHelper';
import type { CaptchaPageProps } from '@/device/CaptchaPage.types';
import { PhoneNumberForm } from './PhoneNumberForm';

const mockPages: CaptchaPageProps[] = [];
jest.mock('@/device/CaptchaPage', () => ({
  CaptchaPage: (page: CaptchaPageProps) => {
    mockPages.push(page);
    return null;
  },
}));
const alert = jest.spyOn(AlertHelper, 'alert').mockImplementation();

beforeEach(() => {
  mockPages.length = 0;
  alert.mockClear();
});

const open = (language = 'en') => {
  jest.spyOn(LanguageHelper, 'getCurrentLanguageCode').mockReturnValue(language);
  const handlers = {
    handleValidatePhoneNumber: jest.fn().mockResolvedValue(undefined),
    handleInvalidPhoneNumber: jest.fn(),
  };
  render(<PhoneNumberForm {...handlers} submitButtonText="Confirm" inputDescription="" />);
  return handlers;
};
const field = () => screen.getByTestId('phoneTextField');
const confirm = () => fireEvent.press(screen.getByTestId('phoneConfirmButton'));
const answer = (message: unknown) =>
  act(async () => mockPages.at(-1)?.onMessage(JSON.stringify(message)));

test.each([
  ['en', '+1'],
  ['ca', '+34'],
  ['nn', '+47'],
  ['it', '+1'],
])('a device in %s starts with %s', (language, start) => {
  open(language);
  expect(field()).toHaveProp('value', start);
});

test.each([
  { language: 'en', typed: '+16045550143', shown: '+1 604 555 0143', sent: '+16045550143' },
  { language: 'en', typed: '+1 1 604 555 0143', sent: '+16045550143' },
  { language: 'fr', typed: '+330612345678', shown: '+33 06 12 34 56 78', sent: '+33612345678' },
  { language: 'en', typed: '+1+47 91 23 45 67', shown: '+47 912 34 567', sent: '+4791234567' },
  { language: 'en', typed: '(604) 555-0143', shown: '(604) 555-0143', sent: '+16045550143' },
  { language: 'nb', typed: '0047 91234567', shown: '0047 91234567', sent: '+4791234567' },
])('$typed is taken for $sent', async ({ language, typed, shown = typed, sent }) => {
  const { handleValidatePhoneNumber } = open(language);
  fireEvent.changeText(field(), typed);
  expect(field()).toHaveProp('value', shown);
  confirm();
  await answer({ token: 'human' });
  expect(handleValidatePhoneNumber).toHaveBeenCalledWith(sent, 'human');
});

test('a digit corrected in the middle leaves the grouping alone, and so the cursor', () => {
  open();
  fireEvent.changeText(field(), '+16045550143');
  fireEvent.changeText(field(), '+1 64 555 0143');
  expect(field()).toHaveProp('value', '+1 64 555 0143');
});

test('an invalid number is refused before anything is asked or sent', () => {
  const { handleInvalidPhoneNumber } = open();
  fireEvent.changeText(field(), '+1604');
  confirm();
  expect(handleInvalidPhoneNumber).toHaveBeenCalledTimes(1);
  expect(mockPages).toHaveLength(0);
});

test('after a failed or a silent check the rider may confirm again, with a fresh page', async () => {
  jest.useFakeTimers();
  const { handleValidatePhoneNumber } = open();
  fireEvent.changeText(field(), '+16045550143');
  confirm();
  expect(screen.getByTestId('phoneConfirmButton')).toBeDisabled();
  await answer({ error: 'blocked' });
  confirm();
  act(() => jest.advanceTimersByTime(30_000));
  expect(alert).toHaveBeenCalledTimes(2);
  expect(handleValidatePhoneNumber).not.toHaveBeenCalled();

  confirm();
  await answer({ token: 'human' });
  expect(handleValidatePhoneNumber).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
