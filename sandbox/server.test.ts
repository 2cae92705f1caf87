import fs from 'node:fs';
import { configuration } from '@brand/brand.json';
import { vancouver } from './cities';
import { seededPhoneNumber } from './families/riders';
import { startSandbox, type Sandbox } from './server';

const start = 1_780_000_000;
let sandbox: Sandbox;

beforeAll(async () => {
  const returnTo = ['http://localhost:4100', 'rides://login'];
  sandbox = await startSandbox({ now: start, frozen: true, returnTo });
});
afterAll(() => sandbox.close());
beforeEach(() => send('POST', '/control/reset', { seed: 'empty' }));

async function send(method: string, path: string, body?: unknown, headers = {}) {
  const response = await fetch(sandbox.regional + path, {
    method,
    headers: { 'Content-Type': 'application/json', ...headers },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  const text = await response.text();
  return { status: response.status, body: text && JSON.parse(text), headers: response.headers };
}

async function signIn(settings = {}): Promise<{ Authorization: string }> {
  const { body } = await send('POST', '/control/tokens', settings);
  return { Authorization: `Bearer ${body.token}` };
}

const getRider = (headers = {}) => send('GET', '/v1/users/me/rider', undefined, headers);

describe('signing in by phone', () => {
  const wish = { phoneNumber: seededPhoneNumber, organizationId: vancouver.organizationId };
  const proof = { 'x-yarvo-recaptcha-token': 'ok' };

  test('leads to the rider whom the number belongs to', async () => {
    await send('POST', '/v1/auth/rider/phone/request', wish, proof);
    const code = (await send('GET', '/control/codes')).body[seededPhoneNumber];

    const wrong = await send('POST', '/v1/auth/rider/phone/verify', { ...wish, code: '1' });
    expect(wrong).toMatchObject({ status: 400, body: { name: 'BadRequestError' } });

    const { body } = await send('POST', '/v1/auth/rider/phone/verify', { ...wish, code });
    const rider = await getRider({ Authorization: `Bearer ${body.token}` });
    expect(rider.body).toMatchObject({ id: body.userId, phoneNumber: seededPhoneNumber });
  });

  test('needs the proof of a human for the first code, not for a resend', async () => {
    const path = '/v1/auth/rider/phone/request';
    const resend = { ...wish, verificationMethod: 'sms' };
    expect((await send('POST', path, wish)).status).toBe(400);
    expect((await send('POST', path, resend)).status).toBe(400);
    await send('POST', path, wish, proof);
    expect((await send('POST', path, resend)).status).toBe(204);
  });
});

describe('single sign-on', () => {
  const redirectTo = async (redirectUri: string) => {
    const state = encodeURIComponent(JSON.stringify({ mobileAppId: 'a', redirectUri }));
    const path = `/v1/identity/workos/riderRedirect?code=abc&state=${state}`;
    const { status, headers } = await fetch(sandbox.regional + path, { redirect: 'manual' });
    return { status, location: headers.get('location') };
  };

  test.each(['http://localhost:4100/login', 'rides://login'])('leads back to %s', async (uri) => {
    expect(await redirectTo(uri)).toEqual({ status: 302, location: `${uri}?code=abc` });
  });

  test.each(['http://localhost:4100.example.com/', 'https://example.com/login', 'rides://other'])(
    'never hands a code to %s',
    async (uri) => {
      expect(await redirectTo(uri)).toEqual({ status: 400, location: null });
    },
  );
});

describe('tokens', () => {
  test('stay good over a reset, as over a restart', async () => {
    const token = await signIn();
    await send('POST', '/control/reset');
    expect((await getRider(token)).status).toBe(200);
  });

  test('expire by the clock', async () => {
    const token = await signIn({ expires: start + 60 });
    expect((await getRider(token)).status).toBe(200);
    await send('POST', '/control/clock/advance', { seconds: 60 });
    expect(await getRider(token)).toMatchObject({
      status: 401,
      body: { name: 'InvalidTokenError' },
    });
  });

  test('are refused when forged or missing', async () => {
    const { Authorization } = await signIn();
    const forged = await getRider({ Authorization: `${Authorization.slice(0, -2)}xx` });
    expect(forged).toMatchObject({ status: 401, body: { name: 'InvalidTokenError' } });
    expect(await getRider()).toMatchObject({ status: 401, body: { name: 'UnauthorizedError' } });
  });

  test('withdrawn by the scenario can be replaced by a new sign-in', async () => {
    const old = await signIn();
    await send('PUT', '/control/scenarios/expiredToken', {});
    expect((await getRider(old)).status).toBe(401);
    expect((await getRider(await signIn())).status).toBe(200);
  });
});

describe('faults', () => {
  const fault = (effect: object, rest = {}) =>
    send('POST', '/control/faults', { path: 'users/me/rider', effect, ...rest });
  const rename = async (firstName: string) =>
    send('PATCH', '/v1/users/me/rider', { firstName }, await signIn());
  const readName = async () => (await getRider(await signIn())).body.firstName;

  test('skip calls, then apply as often as told', async () => {
    const token = await signIn();
    await fault({ status: 503 }, { skip: 1, times: 1 });
    const answers = [await getRider(token), await getRider(token), await getRider(token)];
    expect(answers.map(({ status }) => status)).toEqual([200, 503, 200]);
    expect(answers[1]?.body.name).toBe('TemporarilyUnavailableError');
  });

  test.each([
    { effect: { refuse: true }, name: 'Robin' },
    { effect: { lose: true }, name: 'Kim' },
  ])('$effect breaks the connection and leaves the name $name', async ({ effect, name }) => {
    await fault(effect, { method: 'PATCH', times: 1 });
    await expect(rename('Kim')).rejects.toThrow();
    expect(await readName()).toBe(name);
  });

  test('damage also the answer to a removal, which has no body', async () => {
    const headers = { Authorization: `Bearer ${await signIn()}` };
    await fault({ body: 'id' }, { method: 'DELETE', times: 1 });
    const { status } = await send('DELETE', '/v1/users/me/rider', undefined, headers);
    expect(status).toBe(200);
  });

  test('hold back an answer, as it was when the call came, until released', async () => {
    const token = await signIn();
    const { body: held } = await fault({ hold: true }, { method: 'GET', times: 1 });
    const answer = getRider(token);
    while ((await send('GET', '/control/calls')).body.length === 0);
    await rename('Kim');
    await send('POST', `/control/faults/${held.id}/release`);
    expect((await answer).body.firstName).toBe('Robin');
  });

  test('refuse a call that comes once its answer is no longer held back', async () => {
    const token = await signIn();
    const { body: held } = await fault({ hold: true, status: 409 }, { method: 'GET', times: 1 });
    await send('POST', `/control/faults/${held.id}/release`);
    expect((await getRider(token)).status).toBe(409);
  });

  test('cut off a host, its probe included, and let it come back', async () => {
    await send('PUT', '/control/scenarios/offline', {});
    await expect(send('GET', '/?unique_key=1')).rejects.toThrow();
    expect((await fetch(sandbox.global)).status).toBe(204);
    await send('DELETE', '/control/scenarios/offline');
    expect((await send('GET', '/')).status).toBe(204);
  });
});

test('an app is known, whatever else lies beside the agencies', async () => {
  jest.spyOn(fs, 'readdirSync').mockReturnValueOnce(['.DS_Store', 'pelimo'] as never);
  const path = `/v1/global/mobileApps/${configuration.MOBILE_APP_ID}`;
  const answer = await fetch(sandbox.global + path);
  expect(await answer.json()).toMatchObject({ name: configuration.APP_NAME });
});

test('pages from loopback addresses can read every answer and its time, failures too', async () => {
  const ask = async (origin: string) =>
    (await send('GET', '/v1/nowhere', undefined, { Origin: origin })).headers;
  const headers = await ask('http://localhost:8081');
  expect(headers.get('access-control-allow-origin')).toBe('http://localhost:8081');
  expect(headers.get('access-control-expose-headers')).toBe('Date');
  expect(headers.get('date')).toBe(new Date(start * 1000).toUTCString());
  expect((await ask('https://example.com')).get('access-control-allow-origin')).toBeNull();
});

test('calls are kept without their tokens', async () => {
  const token = await signIn();
  await getRider(token);
  const { body } = await send('GET', '/control/calls');
  expect(body).toMatchObject([
    { method: 'GET', path: '/v1/users/me/rider', status: 200, ts: start },
  ]);
  expect(JSON.stringify(body)).not.toContain(token.Authorization);
});

test.each([
  { path: '/v1/nowhere', status: 404, name: 'NotFoundError' },
  { path: '/v1/duties', status: 501, name: 'NotImplementedError' },
  { path: '/v1/organizations/%2e%2e', status: 404, name: 'NotFoundError' },
  { path: '/v1/organizations/%zz', status: 400, name: 'BadRequestError' },
  { path: '/v1/public/terms?riders[][]=1', status: 400, name: 'BadRequestError' },
])('$path answers $status $name', async ({ path, status, name }) => {
  const token = await signIn();
  expect(await send('GET', path, undefined, token)).toMatchObject({ status, body: { name } });
});
