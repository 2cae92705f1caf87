import { ApiStore } from '@/app/requests/ApiStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { markFailure } from '@/app/signin/SessionMark';
import { AppInitializer } from './AppInitializer';
import { InitState } from './InitState';

jest.mock('@/device/appState', () => ({ isInForeground: () => true }));
jest.mock('@/app/signin/AuthenticatorHelper', () => ({
  AuthenticatorHelper: { fetchGlobalApp: jest.fn(), refreshUserAndOrgData: async () => {} },
}));
const fetchGlobalApp = jest.mocked(AuthenticatorHelper.fetchGlobalApp);

const failure = (name: string) => Object.assign(new Error(name), { name });

/** Each call waits until the test answers it. */
function holdAnswers() {
  const answers: { succeed: () => void; fail: (error: Error) => void }[] = [];
  fetchGlobalApp.mockImplementation(
    () => new Promise((succeed, fail) => answers.push({ succeed, fail })),
  );
  return answers;
}
const settle = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  { name: 'UnauthorizedError', state: InitState.NotLoggedIn },
  { name: 'InvalidTokenError', state: InitState.NotLoggedIn },
  { name: 'AxiosError', state: InitState.NoConnection },
  // This call was sent without the rider's token.
  { name: 'UnauthorizedError', isCurrent: false, state: InitState.NoConnection },
])('$name leads to state $state, current: $isCurrent', async (row) => {
  const { name, isCurrent = true, state } = row;
  const error = failure(name);
  markFailure(error, () => isCurrent);
  fetchGlobalApp.mockRejectedValue(error);
  const gate = new AppInitializer();
  await gate.start();
  expect(gate).toMatchObject({ initState: state, isLoading: false });
});

test('after 15 seconds the rider may try again, and a late success still counts', async () => {
  const answers = holdAnswers();
  const gate = new AppInitializer();
  void gate.start();
  await jest.advanceTimersByTimeAsync(14_999);
  expect(gate.initState).toBe(InitState.Loading);
  await jest.advanceTimersByTimeAsync(1);
  expect(gate).toMatchObject({ initState: InitState.NoConnection, isLoading: false });

  answers[0]?.succeed();
  await settle();
  expect(gate.initState).toBe(InitState.NotLoggedIn);
});

test('only the latest try counts', async () => {
  const answers = holdAnswers();
  const gate = new AppInitializer();
  void gate.start();
  await settle();
  void gate.retry();
  await settle();

  answers[0]?.fail(failure('AxiosError'));
  await settle();
  expect(gate).toMatchObject({ initState: InitState.Loading, isLoading: true });
  answers[1]?.succeed();
  await settle();
  expect(gate.initState).toBe(InitState.NotLoggedIn);
});

test('a start without a connection goes on by itself once the platform answers', async () => {
  fetchGlobalApp.mockRejectedValueOnce(failure('AxiosError')).mockResolvedValue(undefined);
  const gate = new AppInitializer();
  await gate.start();
  expect(gate.initState).toBe(InitState.NoConnection);
  ApiStore.handleNetworkSuccess();
  await settle();
  expect(gate.initState).toBe(InitState.NotLoggedIn);
});
