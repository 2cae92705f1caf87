import { inspect } from 'node:util';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { isFromCurrentSession } from '@/app/signin/SessionMark';
import { Time } from '@/domain/time/Time';
import { DAY, MINUTE } from '@/domain/time/units';
import { shareStandIn } from '../../../test/standIn';
import { ApiStore } from './ApiStore';
import { getAuthedApi } from './getApi';
import { LegacyApiClient } from './LegacyApiClient';
import { PagedDataHelper } from './PagedDataHelper';
import { del, get } from './resourceCalls';

jest.mock('@/device/appState', () => ({ isInForeground: () => true }));
jest.mock('./timeouts', () => ({ READ_TIMEOUT: 0.3, WRITE_TIMEOUT: 0.6 }));

const EVERYTHING_ELSE = [
  'Date',
  'hrtime',
  'nextTick',
  'performance',
  'queueMicrotask',
  'setImmediate',
  'clearImmediate',
  'setInterval',
  'clearInterval',
] as const;
const PATH = 'users/me/rider';
const platform = shareStandIn();
let token: string;

beforeAll(async () => {
  // The countdown to the next look at the host stands still.
  jest.useFakeTimers({ doNotFake: [...EVERYTHING_ELSE] });
});
beforeEach(async () => {
  await platform.control('POST', 'reset');
  token = await platform.signIn();
  ApiStore.handleNetworkSuccess();
});

const outcomeOf = (call: Promise<unknown>) =>
  call.then(
    (answer) => (answer ? 'answer' : 'nothing'),
    () => 'failure',
  );

test.each([
  { effect: { status: 404 }, plain: 'failure', thrown: 'failure', connected: true },
  { effect: { status: 503 }, plain: 'nothing', thrown: 'failure', connected: false },
  { effect: { refuse: true }, plain: 'nothing', thrown: 'failure', connected: false },
  { effect: { hold: true }, plain: 'nothing', thrown: 'failure', connected: false },
  { effect: { body: 'html' }, plain: 'nothing', thrown: 'failure', connected: false },
  { effect: { body: 'truncated' }, plain: 'nothing', thrown: 'failure', connected: false },
])('$effect gives $plain, connected: $connected; with the flag $thrown', async (row) => {
  await platform.control('POST', 'faults', { path: PATH, effect: row.effect });
  expect(await outcomeOf(LegacyApiClient.get(token, PATH, {}, true))).toBe(row.thrown);
  expect(await outcomeOf(LegacyApiClient.patch(token, PATH, {}, true))).toBe(row.thrown);
  expect(ApiStore.connected).toBe(true);
  expect(await outcomeOf(LegacyApiClient.get(token, PATH))).toBe(row.plain);
  expect(ApiStore.connected).toBe(row.connected);

  await platform.control('DELETE', 'faults');
  expect(await outcomeOf(LegacyApiClient.get(token, PATH))).toBe('answer');
  expect(ApiStore.connected).toBe(true);
});

test('a sign-in without a host sends nothing and shows the app offline', async () => {
  AuthenticatorHelper.setRegionalHost('');
  expect(await outcomeOf(LegacyApiClient.get(token, PATH))).toBe('nothing');
  expect(ApiStore.connected).toBe(false);
});

test('a failure carries the server’s words, and no token', async () => {
  const failure = await LegacyApiClient.get(token, 'organizations/none').catch((error) => error);
  const told = { name: 'NotFoundError', message: expect.any(String) };
  expect(failure).toMatchObject({ ...told, response: { status: 404, body: told } });
  expect(failure.response.text).toContain('NotFoundError');
  expect(inspect(failure, { depth: 20, showHidden: true })).not.toContain(token);
});

test('of two refusals that come together only the first is one of the current session', async () => {
  await platform.control('PUT', 'scenarios/expiredToken');
  const refuse = () => LegacyApiClient.get(token, PATH).catch((error: unknown) => error);
  const [first, second] = await Promise.all([refuse(), refuse()]);
  expect(isFromCurrentSession(first)).toBe(true);
  AuthenticatorHelper.clear();
  expect(isFromCurrentSession(second)).toBe(false);
});

test('addresses, queries and headers on the wire', async () => {
  await platform.control('DELETE', 'calls');
  await Promise.allSettled([
    get({ token, resource: 'organizations', id: '../riders?x' }),
    del({ token, resource: 'favoriteLocations', id: 'x1' }),
    get({ token: null, resource: 'requests', query: { status: 'a|b', limit: 1 } }),
  ]);
  const calls = await platform.control<{ path: string; headers: object }[]>('GET', 'calls');
  expect(calls.sort((a, b) => a.path.localeCompare(b.path))).toMatchObject([
    { method: 'DELETE', path: '/v1/favoriteLocations/x1/' },
    { path: '/v1/organizations/..%2Friders%3Fx', headers: { 'accept-language': 'en' } },
    { path: '/v1/requests', query: { status: 'a|b', limit: '1' } },
  ]);
  expect(calls[2]?.headers).not.toHaveProperty('accept-language');
});

test('a fresh answer is the rule; who turns that off may get one of the last 15 seconds', async () => {
  const countCalls = async () => (await platform.control<unknown[]>('GET', 'calls')).length;
  await LegacyApiClient.get(token, PATH, {}, false, false);
  await LegacyApiClient.get(token, PATH, {}, false, false);
  expect(await countCalls()).toBe(1);
  await LegacyApiClient.get(token, PATH);
  expect(await countCalls()).toBe(2);

  const other = 'users/me/permissions';
  await LegacyApiClient.get(token, other);
  await LegacyApiClient.get(token, other, {}, false, false);
  expect(await countCalls()).toBe(3);

  await LegacyApiClient.patch(token, PATH, { firstName: 'Kim' });
  const answer = await LegacyApiClient.get(token, PATH, {}, false, false);
  expect(answer?.body).toMatchObject({ firstName: 'Kim' });
});

test('a list of many pages comes whole, unless the rider signs out', async () => {
  const page = jest
    .spyOn(LegacyApiClient, 'get')
    .mockImplementation(async (_token, _path, query) => {
      const { skip, limit } = query as { skip: number; limit: number };
      const data = Array.from({ length: Math.min(limit, 100 - skip) }, (_, at) => skip + at);
      return { status: 200, text: '', body: { data } as never };
    });
  expect(await PagedDataHelper.getDataWithPagination('zones', {})).toHaveLength(100);
  expect(page).toHaveBeenCalledTimes(3);

  const records = PagedDataHelper.getDataWithPagination('zones', {});
  AuthenticatorHelper.clear();
  expect(await records).toHaveLength(50);
  expect(await PagedDataHelper.getDataWithPagination('zones', {})).toEqual([]);
  expect(page).toHaveBeenCalledTimes(4);
  page.mockRestore();
});

// Each is a day further than the one before: the latest time counts.
test.each([
  ['an answer', 1, {}, () => LegacyApiClient.get(token, PATH)],
  ['a failure', 2, { status: 503 }, () => LegacyApiClient.get(token, PATH)],
  ['an answer of the typed client', 3, {}, () => getAuthedApi().users.getMeRider()],
  ['a refusal of the typed client', 4, { status: 404 }, () => getAuthedApi().users.getMeRider()],
])('%s tells the time', async (_, days, effect, call) => {
  await platform.control('POST', 'clock/advance', { seconds: days * DAY });
  await platform.control('POST', 'faults', { path: PATH, effect });
  await outcomeOf(call());
  const ahead = Time.getNowTs() - Date.now() / 1000;
  expect(Math.round(ahead / MINUTE)).toBe((days * DAY) / MINUTE);
});
