/*
 * Runs the client against a sandbox server over real HTTP. One sandbox serves the whole file, but
 * before each test it is reset and a rider signs in afresh, so no test relies on records another
 * one made. The tests then follow a rider through reading, paging, changing records, refusals,
 * cancelling and uploading.
 */
import { FavoriteLocationType } from '@/domain/enumerations/FavoriteLocationType';
import { vancouver } from '../../../sandbox/cities';
import { seededPhoneNumber } from '../../../sandbox/families/riders';
import { type Sandbox, startSandbox } from '../../../sandbox/server';
import { ApiClient } from './ApiClient';

let sandbox: Sandbox;
let client: ApiClient;

beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());

/**
 * Steers the sandbox through its control paths, outside the client under test. An empty answer is
 * read as "null", because JSON.parse would throw on an empty string.
 */
const control = async (method: string, path: string, body?: object) => {
  const headers = { 'Content-Type': 'application/json' };
  const url = `${sandbox.regional}/control/${path}`;
  const response = await fetch(url, { method, headers, body: body && JSON.stringify(body) });
  return JSON.parse((await response.text()) || 'null');
};

/**
 * A client without a token asks for the code, the control path reveals it, and verifying it yields
 * the token for a second client. The code has to be requested before it can be read.
 */
const signIn = async (): Promise<ApiClient> => {
  const { auth } = new ApiClient({ host: sandbox.regional });
  const wish = { phoneNumber: seededPhoneNumber, organizationId: vancouver.organizationId };
  await auth.phoneLoginRequest(wish, 'a human');
  const { [seededPhoneNumber]: code } = await control('GET', 'codes');
  const { token } = await auth.phoneLoginVerify({ ...wish, code });
  return new ApiClient({ host: sandbox.regional, token });
};

// The reset comes first, so the token is issued after it and not before.
beforeEach(async () => {
  await control('POST', 'reset');
  client = await signIn();
});

test('a rider signs in by phone code and reads what is theirs', async () => {
  const rider = await client.users.getMeRider();
  expect(rider.phoneNumber).toBe(seededPhoneNumber);
  const organization = await client.organizations.get(vancouver.organizationId);
  expect(organization.name).toBe(vancouver.name);
});

test('a list comes page by page, or whole', async () => {
  const { favoriteLocations } = client;
  const first = await favoriteLocations.list({ limit: 2 });
  const second = await favoriteLocations.list({ limit: 2, skip: 2 });
  // More than four records guarantee that both pages of two are full and that the whole list needs
  // at least a third page.
  expect(first.total).toBeGreaterThan(4);

  const all = await favoriteLocations.list({ limit: 2 }, true);
  expect(all).toMatchObject({ total: first.total, limit: first.total, skip: 0 });
  expect(all.data.slice(0, 4)).toEqual([...first.data, ...second.data]);
  // As many distinct ids as the total means that no record was fetched twice or skipped at a page
  // border.
  expect(new Set(all.data.map(({ id }) => id)).size).toBe(first.total);
});

test('a record is created, changed and deleted', async () => {
  const { favoriteLocations } = client;
  // The id is split off, so the later patch sends the other fields without it.
  const { id, ...created } = await favoriteLocations.post({
    type: FavoriteLocationType.Gym,
    location: { type: 'Point', coordinates: [-123.1, 49.2] },
  });
  await favoriteLocations.patch(id, { ...created, name: 'Pool' });
  expect(await favoriteLocations.list({ ids: [id] })).toMatchObject({ data: [{ name: 'Pool' }] });

  await favoriteLocations.del(id);
  expect(await favoriteLocations.list({ ids: [id] })).toMatchObject({ data: [], total: 0 });
});

test('a refusal tells its name and a message for the rider', async () => {
  const { users } = client;
  await expect(users.patchMeRider({ phoneNumber: '+4790000000' })).rejects.toMatchObject({
    name: 'ValidationError',
    message: 'Change your phone number by a verification code.',
    response: { status: 400 },
  });
  await expect(new ApiClient({ host: sandbox.regional }).users.getMeRider()).rejects.toMatchObject({
    name: 'UnauthorizedError',
  });
});

test('a cancelled call fails at once', async () => {
  // The held answer keeps the call pending until the abort after 50 ms; otherwise it might
  // complete first.
  await control('POST', 'faults', { path: 'estimates/*', effect: { hold: true } });
  const wish = new AbortController();
  const call = client.estimates.getBookingOptions({}, wish.signal);
  setTimeout(() => wish.abort(), 50);
  await expect(call).rejects.toMatchObject({ name: 'CanceledError' });
});

test('a photo arrives whole', async () => {
  // The bytes count from 0 to 255 over and over, so all byte values occur, and treating the photo
  // as text on the way would damage it visibly.
  const photo = new File([Uint8Array.from({ length: 3000 }, (_, at) => at % 256)], 'photo.jpg', {
    type: 'image/jpeg',
  });
  const { url } = await client.upload.photo(photo);
  const shown = await (await fetch(url)).arrayBuffer();
  expect(new Uint8Array(shown)).toEqual(new Uint8Array(await photo.arrayBuffer()));
});
