import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { createTip } from '@/app/requests/rides';
import { TipStore } from '@/app/tips/TipStore';
import type { Request } from '@/domain/records/Request';
import { showConfirmation } from '@/ui/confirmation/showConfirmation';
import { TipScreen } from './TipScreen';

const mockNavigation = { navigate: jest.fn(), dispatch: jest.fn(), addListener: () => () => {} };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useRoute: () => ({ params: {} }),
}));
jest.mock('@/ui/confirmation/showConfirmation', () => ({ showConfirmation: jest.fn() }));
jest.mock('@/app/errors/captureError', () => ({ captureError: jest.fn() }));
const alert = jest.spyOn(AlertHelper, 'alert').mockImplementation();
jest.mock('@/app/requests/rides');
const give = jest.mocked(createTip);

beforeEach(() => {
  jest.clearAllMocks();
  TipStore.clear();
});

/** What the rider reads after a tip of $5.00. */
async function send(): Promise<(string | undefined)[]> {
  const request = { id: 'ride', fare: { cost: 1000, currency: 'usd' } } as Request;
  render(<TipScreen request={request} tipAmount={500} />);
  await act(async () => fireEvent.press(screen.getByText('Done')));
  return alert.mock.calls.map(([, message]) => message);
}

test('a tip is thanked for; one that an earlier try gave is shown with its own amount', async () => {
  give.mockResolvedValueOnce({ amount: 500, currency: 'usd' });
  expect(await send()).toEqual([]);
  expect(showConfirmation).toHaveBeenCalledTimes(1);

  screen.unmount();
  give.mockResolvedValueOnce({ amount: 200, currency: 'usd' });
  expect(await send()).toEqual([expect.stringContaining('earlier tip of $2.00 went through')]);
  expect(showConfirmation).toHaveBeenCalledTimes(1);
  expect(mockNavigation.navigate).toHaveBeenCalledTimes(2);
});

test.each([
  { status: 400, message: undefined, told: "haven't been charged" },
  { status: 400, message: 'Your card was declined.', told: 'Your card was declined.' },
  { status: 503, message: 'We are closed.', told: 'couldn’t confirm whether' },
  { status: 'no answer', told: 'couldn’t confirm whether' },
])('after $status the rider stays and reads "$told"', async ({ status, message, told }) => {
  const answer = typeof status === 'number' && { response: { status, body: { message } } };
  give.mockRejectedValueOnce(Object.assign(new Error(), { request: {} }, answer));
  expect(await send()).toEqual([expect.stringContaining(told)]);
  expect(mockNavigation.navigate).not.toHaveBeenCalled();
});
