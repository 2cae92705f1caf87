/*
 * Checks what the API clients really put on the wire, by running them against a local recording
 * server. Both clients share that server; each test makes its calls and then inspects
 * `server.sent` for method, address, headers and body. The record is emptied before each test, so
 * the first entry belongs to the test's own first call. Further tests cover detached methods,
 * operations that are absent on purpose, upload forms and undecoded downloads.
 */
import { VantorClient } from '@/api-client/cases/VantorClient';
import { ApiClient } from '@/api-client/client/ApiClient';
import { Scope } from '@/domain/enumerations/Scope';
import { VerificationMethod } from '@/domain/enumerations/VerificationMethod';
import { type RecordingServer, startRecordingServer } from '../../../test/recordingServer';

let server: RecordingServer;
let client: ApiClient;
let cases: VantorClient;

// The server must be up first, because both clients are built from its host.
beforeAll(async () => {
  // Every request gets the same JSON answer, so a call that completes with nothing must have
  // dropped a real body.
  server = await startRecordingServer(() => ({ body: '{"answer":true}' }));
  client = new ApiClient({ host: server.host });
  cases = new VantorClient({ host: server.host });
});
// Empties the array in place, so the server goes on recording into the same one.
beforeEach(() => (server.sent.length = 0));
afterAll(() => server.close());

/**
 * Makes a fresh file per call; its name is what the form test later looks for.
 */
const file = () => new File(['content'], 'paper.pdf', { type: 'application/pdf' });

/** Calls whose address or body can't be guessed from the operation's name. */
test.each<[string, string, () => Promise<unknown>]>([
  [
    'POST requests/r/slots/s/complete',
    '{"a":1}',
    () => client.requests.slotsComplete('r', 's', { a: 1 }),
  ],
  ['POST requests/r/forceMatch', '{}', () => client.requests.forceMatch('r')],
  ['POST requests/r/reverseNoShow', '', () => client.requests.reverseNoShow('r')],
  [
    'POST auth2/email/login',
    '{"email":"a","password":"b","scope":"self"}',
    () => client.auth.emailLogin({ email: 'a', password: 'b', scope: Scope.Self }),
  ],
  ['GET estimates/request', '', () => client.estimates.getScheduled({})],
  ['GET estimates/request/override', '', () => client.estimatesOverride.getScheduled({})],
  [
    'GET places/placeDetails?placeId=p&language=en',
    '',
    () => client.places.placeDetails.get({ placeId: 'p', language: 'en' }),
  ],
  ['PATCH rbac/user/u', '{"groupIds":["g"]}', () => client.userGroup.updateUserGroups('u', ['g'])],
  ['POST riders/r/phonePin', '{"phonePin":"1234"}', () => client.riders.postPhonePin('r', '1234')],
  ['POST files/f/tempUrl', '', () => client.files.tempUrl('f')],
  ['GET whitelabel/mobileApps', '', () => client.mobileApps.listWithReleaseInfo({ ids: [] })],
  [
    'DELETE mobileApps/m/organizations/o',
    '',
    () => client.mobileApps.deleteOrganizationLink('m', 'o'),
  ],
  ['GET supportedClients/rider', '', () => client.supportedClients.get('rider')],
  ['DELETE paymentMethods/wallet/autoTopUp/w', '', () => client.walletAutoTopUp.delete('w')],
  ['GET public/vantor/caseType', '', () => cases.caseTypes.getPublic({})],
  ['POST vantor/nylas/auth', '{}', () => cases.nylasAdminGrants.postAuth({})],
])('%s', async (call, body, send) => {
  // The call has to finish before the record is read, or there might be no entry yet.
  await send();
  const [sent] = server.sent;
  // Strips the version prefix, so `/v1/requests/r/forceMatch` sent by POST compares as `POST
  // requests/r/forceMatch`.
  expect(`${sent?.method} ${sent?.url.replace('/v1/', '')}`).toBe(call);
  // The text is compared exactly, including key order; a call without a body is expected as an
  // empty string, which differs from `{}`.
  expect(sent?.body).toBe(body);
});

/** As above, for calls that give their caller no answer. */
test.each<[string, string, () => Promise<unknown>]>([
  [
    'PATCH requests/r/metadata',
    '{"metadata":{"a":1}}',
    () =>
      client.requests.patchMetadata('r', Object.assign({ metadata: { a: 1 } }, { status: 'x' })),
  ],
  ['POST lyft/install', '', () => client.lyftInstallation.post()],
  ['POST users/settings', '{}', () => client.userSettings.save({})],
  ['DELETE devices?clientId=c', '', () => client.devices.del({ clientId: 'c' })],
  ['DELETE fleets/f/userFleetAgreements', '', () => client.userFleetAgreements.deleteAll('f')],
  ['DELETE users/me/rider/group/g', '', () => client.users.leaveRiderGroupById('g')],
  ['POST public/vantor/caseForms', '{}', () => cases.public.postCaseForm({})],
])('%s completes with nothing', async (call, body, send) => {
  // The server did answer with `{"answer":true}`, so `undefined` shows that the body was
  // discarded. The metadata row also passes an extra `status`, which must not reach the sent body.
  expect(await send()).toBeUndefined();
  const [sent] = server.sent;
  expect(`${sent?.method} ${sent?.url.replace('/v1/', '')}`).toBe(call);
  expect(sent?.body).toBe(body);
});

// Callers may destructure operations. This holds as long as the operations don't depend on being
// called through their object, as arrow functions held in fields don't.
test('an operation works apart from its object', async () => {
  const { activateTicket, get } = client.ticketInstance;
  await activateTicket('t');
  await get('t');
  expect(server.sent).toMatchObject([
    { method: 'POST', url: '/v1/ticketInstances/t/activate', body: '' },
    { method: 'GET', url: '/v1/ticketInstances/t' },
  ]);
});

// Guards the absence of operations at run time, where the type checker can't help. Adding one of
// these to its resource makes this test fail.
test('what a resource doesn’t offer isn’t there', () => {
  expect(client.requests).not.toHaveProperty('del');
  expect(client.cancellationReasons).not.toHaveProperty('del');
  expect(client.supportedClients).not.toHaveProperty('list');
  expect(client.devices).not.toHaveProperty('get');
});

// The empty string stands for having no token, and both phone calls are tried with each row.
test.each([
  ['a token', 'a human'],
  ['no token', ''],
])('a request for a code with %s', async (_, token) => {
  const phone = { phoneNumber: '+1', organizationId: 'o' };
  await client.auth.phoneLoginRequest(phone, token);
  const change = { phoneNumber: '+1', verificationMethod: VerificationMethod.Sms };
  await client.users.postUserMePhoneRequest(change, token);
  // Covers the login request and the phone change alike. For an empty token the expected value
  // becomes `undefined`, meaning the header is absent and not merely blank.
  for (const { headers } of server.sent)
    expect(headers['x-yarvo-recaptcha-token']).toBe(token || undefined);
});

test.each<[string, string[], () => Promise<unknown>]>([
  ['upload/photo', ['upload', 'options'], () => client.upload.photo(file())],
  [
    'upload/publicFile',
    ['upload', 'organizationId'],
    () => client.upload.publicFile(file(), { organizationId: 'o' }),
  ],
  [
    'antivirus/scan',
    ['upload'],
    () => client.antivirus.postFileScan('content', { fileName: 'paper.pdf' }),
  ],
  ['vantor/caseTypes/t/import', ['file'], () => cases.cases.import('t', file())],
])('%s sends the parts %j', async (path, parts, send) => {
  await send();
  const [sent] = server.sent;
  expect(sent?.url).toBe(`/v1/${path}`);
  // The boundary has to be in the header, since a receiver can't split the form's parts without
  // it.
  expect(sent?.headers['content-type']).toMatch(/^multipart\/form-data; *boundary=/);
  // The space before `name=` keeps `filename="paper.pdf"` from matching, so only part names are
  // collected. A photo gives `upload`, then `options`, and the order counts.
  expect([...(sent?.body ?? '').matchAll(/ name="(\w+)"/g)].map(([, name]) => name)).toEqual(parts);
  expect(sent?.body).toContain('filename="paper.pdf"');
});

// The first call relies on the default options; the second passes an empty object, which replaces
// the default as a whole.
test('a photo is resized unless its options say otherwise', async () => {
  await client.upload.photo(file());
  await client.upload.photo(file(), {});
  // The line breaks on both sides pin the part's entire value, so JSON with further keys wouldn't
  // match.
  expect(server.sent[0]?.body).toContain('\r\n{"resizePhoto":true}\r\n');
  expect(server.sent[1]?.body).toContain('\r\n{}\r\n');
});

test('downloaded letters are left as bytes', async () => {
  // The answer is valid JSON, so a client that parsed it would yield an object. Equality with the
  // buffer shows that it was left alone.
  const letters = await cases.caseLetters.download({ ids: ['l'] });
  expect(letters).toEqual(Buffer.from('{"answer":true}'));
});
