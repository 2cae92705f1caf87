import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { SessionEnd } from '@/app/signin/SessionEnd';
import { ResendCodeButton } from './ResendCodeButton';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (seconds: number) => {
  for (let second = 0; second < seconds; second++) act(() => jest.advanceTimersByTime(1000));
};
const open = (handleResend: () => Promise<unknown>) =>
  render(
    <ResendCodeButton
      handleResend={handleResend}
      interval={60}
      linkText="Text me"
      inactiveText="Text me in "
      icon="comments"
    />,
  );

test('another code can be had once a minute', async () => {
  const handleResend = jest.fn().mockResolvedValue(undefined);
  open(handleResend);
  screen.getByText('Text me in 60s');
  pass(59);
  screen.getByText('Text me in 1s');
  pass(1);
  await act(async () => fireEvent.press(screen.getByText('Text me')));
  expect(handleResend).toHaveBeenCalledTimes(1);
  // A screen reader finds the button that it pressed where it was.
  screen.getByRole('link', { name: 'Text me in 60s', disabled: true });
});

test('time spent in another app counts', () => {
  open(jest.fn());
  jest.setSystemTime(Date.now() + 45_000);
  pass(1);
  screen.getByText('Text me in 14s');
});

test.each([
  { failure: { request: {} }, told: expect.stringContaining('network') },
  { failure: { response: { status: 401, body: { message: 'Not now.' } } }, told: 'Not now.' },
])('a failed request frees the link at once and is told: $failure', async ({ failure, told }) => {
  const alert = jest.spyOn(AlertHelper, 'alert').mockReset();
  const endSession = jest.spyOn(SessionEnd, 'afterRefusal');
  open(() => Promise.reject(Object.assign(new Error(), failure)));
  pass(60);
  await act(async () => fireEvent.press(screen.getByText('Text me')));
  screen.getByText('Text me');
  expect(alert.mock.calls.map(([, message]) => message)).toEqual([told]);
  // Nobody is signed in yet, and other organisations' logins are still good.
  expect(endSession).not.toHaveBeenCalled();
});
