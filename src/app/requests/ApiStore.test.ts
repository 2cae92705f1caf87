import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { isInForeground } from '@/device/appState';
import { ApiStoreClass } from './ApiStore';
import { request } from './request';

jest.mock('@/device/appState', () => ({ isInForeground: jest.fn() }));
jest.mock('./request', () => ({ request: jest.fn() }));

const ask = jest.fn();
let store: ApiStoreClass;
beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(isInForeground).mockReturnValue(true);
  jest.mocked(request).mockReturnValue({ get: ask } as never);
  ask.mockReset().mockRejectedValue(new Error('no answer'));
  AuthenticatorHelper.setRegionalHost('https://region.example');
  AuthenticatorHelper.setUserOrgToken('token');
  store = new ApiStoreClass();
});
afterEach(() => jest.useRealTimers());
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

test('offline, the app asks the host’s root every five seconds until it answers', async () => {
  store.handleNetworkError();
  expect(store).toMatchObject({ connected: false, secondsUntilRetry: 5 });
  await pass(2000);
  store.handleNetworkError();
  expect(store.secondsUntilRetry).toBe(3);
  await pass(3000);
  expect(ask).toHaveBeenCalledTimes(1);
  expect(ask.mock.calls[0]).toMatchObject([
    'https://region.example',
    { params: { unique_key: Math.floor(Date.now() / 1000) } },
  ]);

  ask.mockResolvedValue({ status: 204 });
  await pass(5000);
  expect(store).toMatchObject({ connected: true, secondsUntilRetry: 0 });
  expect(jest.getTimerCount()).toBe(0);
});

test('failure, answer and failure again leave one countdown', async () => {
  store.handleNetworkError();
  await pass(500);
  store.handleNetworkSuccess();
  store.handleNetworkError();
  expect(jest.getTimerCount()).toBe(1);

  // The host is being asked when the connection goes once more.
  ask.mockImplementation(() => new Promise((_, fail) => setTimeout(fail, 3000)));
  await pass(5000);
  store.handleNetworkSuccess();
  store.handleNetworkError();
  await pass(3000);
  expect(store.secondsUntilRetry).toBe(5);
  expect(jest.getTimerCount()).toBe(1);
  expect(ask).toHaveBeenCalledTimes(1);
});

test('a failure in the background changes nothing', () => {
  jest.mocked(isInForeground).mockReturnValue(false);
  store.handleNetworkError();
  expect(store.connected).toBe(true);
  expect(jest.getTimerCount()).toBe(0);
});

test('after a sign-out it goes on counting, and asks nobody', async () => {
  store.handleNetworkError();
  AuthenticatorHelper.clear();
  await pass(11_000);
  expect(ask).not.toHaveBeenCalled();
  AuthenticatorHelper.setUserOrgToken('another');
  ask.mockResolvedValue({ status: 204 });
  await pass(5000);
  expect(store.connected).toBe(true);
});
