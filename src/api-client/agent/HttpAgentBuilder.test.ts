import { inspect } from 'node:util';
import { ApiError } from '@/domain/errors/ApiError';
import { type RecordingServer, startRecordingServer } from '../../../test/recordingServer';
import type { ClientConfig } from './ClientConfig';
import { HttpAgentBuilder } from './HttpAgentBuilder';
import { isHttpClientError, isHttpErrorInRange, isNetworkError } from './httpErrors';

const TOKEN = 'the-riders-token';

let server: RecordingServer;
let answer: { status?: number; type?: string; body?: string } | undefined;

beforeAll(async () => {
  server = await startRecordingServer(() => answer);
});
beforeEach(() => {
  answer = { body: '{}' };
  server.sent.length = 0;
});
afterAll(() => server.close());

const build = (config: ClientConfig = {}) =>
  HttpAgentBuilder.build({ host: server.host, token: TOKEN, ...config });

const failureOf = (call: Promise<unknown>) =>
  call.then(
    () => Promise.reject(new Error('The call succeeded')),
    (error: unknown) => error,
  );

test.each([
  [{ token: 'T', locale: 'nb-NO' }, 'Bearer T', 'nb-NO'],
  [{ token: '', locale: '' }, undefined, undefined],
  [{ token: 'T', headers: { Authorization: 'X' } }, 'Bearer T', undefined],
  [{ token: undefined, headers: { Authorization: 'X' } }, 'X', undefined],
])('%j sends the authorization %s and the language %s', async (config, token, language) => {
  await build(config).get('/auth/metadata');
  expect(server.sent).toMatchObject([{ url: '/v1/auth/metadata' }]);
  expect(server.sent[0]?.headers.authorization).toBe(token);
  expect(server.sent[0]?.headers['accept-language']).toBe(language);
});

test('a call gives up after 300 seconds, or after what its client asks for', async () => {
  expect(HttpAgentBuilder.build({}).defaults.timeout).toBe(300_000);
  answer = undefined;
  const error = await failureOf(build({ timeoutSeconds: 0.05 }).get('requests'));
  expect(error).toMatchObject({ request: {}, message: 'timeout of 50ms exceeded' });
  expect(error).not.toHaveProperty('response');
});

test('lists keep one pair of brackets', async () => {
  const params = { 'riders[]': ['{"type":"adult"}', 'x'], ids: ['a', 'b'], none: null };
  await build().get('estimates', { params });
  const query = new URLSearchParams(server.sent[0]?.url.split('?')[1]);
  expect([...query]).toEqual([
    ['riders[]', '{"type":"adult"}'],
    ['riders[]', 'x'],
    ['ids[]', 'a'],
    ['ids[]', 'b'],
  ]);
});

test.each([
  [
    'the server’s error',
    { status: 404, body: '{"name":"NotFoundError","message":"Gone","metadata":{"id":"a"}}' },
    { name: 'NotFoundError', message: 'Gone', metadata: { id: 'a' } },
  ],
  [
    'an error without a message',
    { status: 404, body: '{"name":"NotFoundError","message":null}' },
    { name: 'NotFoundError', message: 'Request failed with status code 404' },
  ],
  [
    'an error with several messages',
    { status: 400, body: '{"name":"ValidationError","message":["Too long"]}' },
    { name: 'ValidationError', message: 'Request failed with status code 400' },
  ],
  [
    'a text',
    { status: 502, type: 'text/html', body: '<html>Bad gateway</html>' },
    { name: 'AxiosError', message: 'Request failed with status code 502' },
  ],
  ['nothing', { status: 500 }, { name: 'AxiosError' }],
  ['null', { status: 400, body: 'null' }, { name: 'AxiosError' }],
])('a failure whose body is %s', async (_, given, expected) => {
  answer = given;
  const error = await failureOf(build().post('requests', { riderId: 'r' }));
  expect(error).toMatchObject({ ...expected, response: { status: given.status } });
});

test('a refused file tells the server’s error', async () => {
  answer = { status: 404, body: '{"name":"NotFoundError","message":"Gone"}' };
  const error = await failureOf(build().post('letters', {}, { responseType: 'blob' }));
  expect(error).toMatchObject({ name: 'NotFoundError', response: { data: { message: 'Gone' } } });
});

test('no failure holds the token', async () => {
  const unreachable = { host: 'http://127.0.0.1:1' };
  const given = new AbortController();
  given.abort();
  answer = { status: 401, body: '{"name":"InvalidTokenError"}' };

  const failures = await Promise.all([
    failureOf(build().get('users/me/rider')),
    failureOf(build(unreachable).get('users/me/rider')),
    failureOf(build().get('users/me/rider', { signal: given.signal })),
  ]);
  for (const error of failures) {
    expect(inspect(error, { depth: 20, showHidden: true })).not.toContain(TOKEN);
    expect(JSON.stringify(error)).not.toContain(TOKEN);
    expect(isHttpClientError(error)).toBe(true);
  }
  expect(failures[1]).toMatchObject({ request: {} });
  expect(isNetworkError(failures[1])).toBe(true);
  expect(isNetworkError(failures[0])).toBe(false);
});

test.each([
  ['a captive network’s page', { type: 'text/html', body: '<html>Log in</html>' }],
  ['half an answer', { body: '{"data":[' }],
  ['a page without a tag', { type: 'text/html', body: 'Please log in' }],
])('%s counts as no answer', async (_, given) => {
  answer = given;
  const error = await failureOf(build().get('requests'));
  expect(error).toMatchObject({ request: {}, message: 'Network Error' });
  expect(error).not.toHaveProperty('response');
});

test('a success may answer with nothing, or with a bare text', async () => {
  for (const type of ['text/plain', 'text/html']) {
    answer = { type, body: 'OK' };
    expect((await build().post('devices')).data).toBe('OK');
  }
  answer = { status: 204 };
  expect((await build().delete('devices')).data).toBe('');
});

test('a server alone keeps connections open, and only when asked', () => {
  expect(HttpAgentBuilder.getAgents(false)).toEqual({});
  expect(HttpAgentBuilder.getAgents(true)).toMatchObject({
    httpAgent: { keepAlive: true },
    httpsAgent: { keepAlive: true, defaultPort: 443 },
  });
});

test('the range of a status holds both its bounds', async () => {
  answer = { status: 404 };
  const failed = await failureOf(build().get('requests/a'));
  expect(isHttpErrorInRange(failed, { min: 404, max: 404 })).toBe(true);
  expect(isHttpErrorInRange(failed, { min: 405, max: 499 })).toBe(false);
  expect(isHttpErrorInRange(new ApiError(401, ''), { min: 400, max: 499 })).toBe(true);
  expect(isHttpErrorInRange(new Error('404'), { min: 0, max: 999 })).toBe(false);
  expect(isHttpErrorInRange(undefined, { min: 0, max: 999 })).toBe(false);
});
