import { AlertHelper } from '@/app/alerts/AlertHelper';
import { RootNavigation } from '@/app/navigation/RootNavigation';
import { PersistentStoreManager } from '@/app/persistence/PersistentStoreManager';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { SessionEnd } from '@/app/signin/SessionEnd';
import { markFailure } from '@/app/signin/SessionMark';
import { handleActionError } from './handleActionError';
import { handleAuthError } from './handleAuthError';
import { handleError } from './handleError';
import { handleResetToLoginOnAuthError } from './handleResetToLoginOnAuthError';
import { Sentry } from './Sentry';

const alert = jest.spyOn(AlertHelper, 'alert').mockReturnValue();
const reset = jest.spyOn(RootNavigation, 'reset').mockReturnValue();
const message = jest.spyOn(Sentry, 'captureMessage').mockReturnValue();
const exception = jest.spyOn(Sentry, 'captureException').mockReturnValue();

SessionEnd.afterRefusal = handleResetToLoginOnAuthError;

let now = Date.parse('2030-01-01T12:00:00Z');
beforeEach(() => {
  jest.clearAllMocks();
  // Each test begins long after the one before.
  now += 3_600_000;
  jest.useFakeTimers({ now });
  PersistentStoreManager.setStores({ restored: [], cleared: [AuthenticatorHelper] });
  AuthenticatorHelper.setUserOrgToken('token');
});
afterEach(() => jest.useRealTimers());

type Body = { name?: string; message?: string };
/** As the older request layer fails, and as the typed client does. */
const legacy = (status: number, body: Body = {}) =>
  Object.assign(new Error(`status ${status}`), { request: {}, response: { status, body } });
const typed = (status: number, data: Body = {}) =>
  Object.assign(new Error(`status ${status}`), { request: {}, response: { status, data } });
const unanswered = (text = 'Network Error') =>
  Object.assign(new Error(text), { isAxiosError: true, request: {} });
const webPage = Object.assign(new Error('status 503'), {
  response: { status: 503, data: '<html>' },
});

const told = () => alert.mock.calls.map(([title, text]) => [title, text]);

test.each([
  { name: 'the legacy layer', error: legacy(422, { message: 'Too late.' }), text: 'Too late.' },
  { name: 'the typed client', error: typed(422, { message: 'Too late.' }), text: 'Too late.' },
  { name: 'a body without a message', error: legacy(422), text: 'status 422' },
  { name: 'a ban', error: legacy(403, { name: 'UserBannedError', message: 'No.' }), text: 'No.' },
  {
    name: 'a typed ban',
    error: typed(403, { name: 'UserBannedError', message: 'No.' }),
    text: 'No.',
  },
])('$name is told as "$text"', ({ error, text }) => {
  handleError({ error });
  expect(told()).toEqual([['Something went wrong', text]]);
  expect(reset).not.toHaveBeenCalled();
});

test.each([
  { after: 1000, alerts: 1 },
  { after: 2000, alerts: 1 },
  { after: 2001, alerts: 2 },
])('a failure $after ms after the last one: $alerts alerts', ({ after, alerts }) => {
  handleError({ error: legacy(422) });
  jest.advanceTimersByTime(after);
  handleError({ error: legacy(422) });
  expect(alert).toHaveBeenCalledTimes(alerts);
});

test('silent failures keep the next one quiet, refused sign-ins don’t', () => {
  handleError({ error: unanswered(), silent: true });
  handleError({ error: legacy(422) });
  expect(alert).not.toHaveBeenCalled();

  jest.advanceTimersByTime(2500);
  handleError({ error: legacy(401), silent: true });
  handleError({ error: legacy(422) });
  expect(told()).toEqual([['Something went wrong', 'status 422']]);
});

test.each([
  { name: 'a refusal', error: typed(422, { message: 'Too late.' }), text: 'Too late.' },
  { name: 'no answer', error: unanswered(), text: expect.stringContaining('network') },
  { name: 'a web page', error: webPage, text: undefined },
  { name: 'a fault of the app', error: new TypeError('x'), text: undefined },
])('of what they asked for, the rider is always told: $name', ({ error, text }) => {
  handleError({ error: unanswered(), silent: true });
  handleActionError(error);
  handleActionError(error);
  expect(told()).toEqual(Array(2).fill(['Something went wrong', text]));
});

test('a refused sign-in is told once to a rider who did something', () => {
  handleActionError(legacy(401));
  jest.advanceTimersByTime(200);
  expect(told()).toEqual([['You are no longer logged in', expect.anything()]]);
});

test.each([
  { error: legacy(401), silent: true },
  { error: typed(403), silent: false },
])('a refused sign-in leads to the login and says so, silent: $silent', ({ error, silent }) => {
  AuthenticatorHelper.orgLoginDataList = [{ organizationId: 'a', userOrgToken: 'token' }];
  handleError({ error, silent });
  expect(AuthenticatorHelper).toMatchObject({ userOrgToken: null, orgLoginDataList: [] });
  expect(reset).toHaveBeenCalledTimes(1);
  expect(alert).not.toHaveBeenCalled();

  jest.advanceTimersByTime(200);
  expect(told()).toEqual([
    ['You are no longer logged in', 'You have been redirected to the login screen'],
  ]);
});

test('a refused old token signs nobody out, nor does the second of two refusals', () => {
  const refusal = (token: string) => {
    const error = legacy(401);
    markFailure(error, () => AuthenticatorHelper.userOrgToken === token);
    return error;
  };
  handleError({ error: refusal('old') });
  expect(AuthenticatorHelper.userOrgToken).toBe('token');

  const refusals = [refusal('token'), refusal('token')];
  refusals.forEach((error) => handleError({ error }));
  jest.advanceTimersByTime(200);
  expect(reset).toHaveBeenCalledTimes(1);
  expect(alert).toHaveBeenCalledTimes(1);
});

test.each([
  {
    name: 'a server’s failure',
    error: legacy(503, { name: 'Busy', message: 'Later' }),
    messages: 1,
    exceptions: 0,
  },
  { name: 'a refusal', error: typed(400), messages: 0, exceptions: 0 },
  { name: 'a lost connection', error: unanswered(), messages: 0, exceptions: 0 },
  { name: 'a fault of the app', error: new TypeError('x'), messages: 0, exceptions: 1 },
  { name: 'whatever was thrown', error: undefined, messages: 0, exceptions: 1 },
])('$name gives $messages messages and $exceptions exceptions', (row) => {
  handleError({ error: row.error });
  expect(message.mock.calls).toEqual(
    row.messages ? [['HTTP Response Error, Status: 503, Name: Busy, Message: Later']] : [],
  );
  expect(exception).toHaveBeenCalledTimes(row.exceptions);
});

test.each([
  {
    name: 'a refused code',
    error: typed(401, { message: 'Wrong code' }),
    text: 'Wrong code',
    reports: 1,
  },
  {
    name: 'no answer',
    error: unanswered(),
    text: 'Please check your network connections or try again later.',
    reports: 0,
  },
  { name: 'a web page', error: webPage, text: undefined, reports: 1 },
  { name: 'a fault of the app', error: new TypeError('x'), text: null, reports: 1 },
])('while signing in, $name is told as "$text"', ({ error, text, reports }) => {
  handleAuthError(error);
  expect(told()).toEqual(text === null ? [] : [['Something went wrong', text]]);
  expect(exception).toHaveBeenCalledTimes(reports);
  expect(reset).not.toHaveBeenCalled();
});
