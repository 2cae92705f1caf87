/*
 * Exercises the sign-in store against a sandbox server: fetching records, dropping late answers,
 * telling refusals apart, reporting failed refreshes and keeping the list of logins. Tests build
 * their own store, but the sandbox, the HostStore and the store manager are shared. Those that
 * reach the global host therefore set it first.
 */
import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { HostStore } from '@/app/hosts/HostStore';
import { PersistentStoreManager } from '@/app/persistence/PersistentStoreManager';
import { startSandbox, type Sandbox } from '../../../sandbox/server';
import { steer } from '../../../test/steer';
import { RiderAuthenticatorStoreClass } from './AuthenticatorHelper';
import { SessionEnd } from './SessionEnd';
import { isFromCurrentSession } from './SessionMark';

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());

/**
 * Gives a store that holds a token and one login in its list, but no rider or organisation yet.
 * The organisation's id is read from the token itself.
 */
async function signIn(expires?: number) {
  const { token } = await steer<{ token: string }>(sandbox.regional, 'POST', 'tokens', {
    expires,
  });
  const store = new RiderAuthenticatorStoreClass();
  store.setRegionalHost(sandbox.regional);
  store.setUserOrgToken(token);
  store.addToLoginList(token);
  return { store, token, organizationId: String(store.parseJwt(token).organizationId) };
}

test('a sign-in fetches the rider and the organisation, and finds its host again', async () => {
  HostStore.setHost(sandbox.global);
  const { store, organizationId } = await signIn();
  await store.fetchUserData();
  await store.fetchOrganizationData(organizationId);
  await store.fetchGlobalApp();

  expect(store.user?.phoneNumber).toMatch(/^\+/);
  // The same object, not just an equal one: optimisticallyUpdateRider assigns user from the rider
  // it has just stored.
  expect(store.user).toBe(store.rider);
  // A wrong host that the refresh must replace with the apiHost of the linked organisation. This
  // works only after both fetches above: without globalApp or organization, refreshUserAndOrgData
  // returns early.
  store.setRegionalHost('http://moved.example');
  await store.refreshUserAndOrgData();
  expect(store.regionalHost).toBe(sandbox.regional);
});

test('an answer that arrives after its session ended is dropped', async () => {
  const { store } = await signIn();
  const fetched = store.fetchUserData();
  // fetchUserData has already noted its token when it reaches its first await, so clearing here
  // ends the session in the middle of the call.
  store.clear();
  await fetched;
  expect(store.user).toBeNull();
  expect(store.userId).toBeNull();
});

test('a refused token is told apart from one that was replaced meanwhile', async () => {
  // One second after the start of Unix time, so the token has long expired.
  const { store } = await signIn(1);
  const refusal = await store.fetchUserData().catch((error: unknown) => error);
  expect(refusal).toMatchObject({ name: 'InvalidTokenError' });
  expect(isFromCurrentSession(refusal)).toBe(true);

  const late = store.fetchUserData().catch((error: unknown) => error);
  // The mark is a function asked only when the failure is dealt with, so a token replaced before
  // that makes the refusal an old one.
  store.setUserOrgToken('another');
  expect(isFromCurrentSession(await late)).toBe(false);
});

test('a refusal by the global host, which gets no token, signs nobody out', async () => {
  HostStore.setHost(sandbox.global);
  const { store } = await signIn();
  const afterRefusal = jest.spyOn(SessionEnd, 'afterRefusal');
  // The global call comes first in refreshStoreData, so this single fault ends the refresh before
  // the organisation is fetched.
  const fault = { path: 'global/*', effect: { status: 403 }, times: 1 };
  await steer(sandbox.regional, 'POST', 'faults', fault);
  await store.refreshStoreData();
  expect(afterRefusal).not.toHaveBeenCalled();
});

test('a refresh that fails is told at home alone: elsewhere a booking would seem to have failed', async () => {
  HostStore.setHost(sandbox.global);
  const { store } = await signIn();
  const alert = jest.spyOn(AlertHelper, 'alert').mockReturnValue();
  // Two faults, as both refreshes below begin with the global call.
  const fault = { path: 'global/*', effect: { status: 503 }, times: 2 };
  await steer(sandbox.regional, 'POST', 'faults', fault);
  await store.refreshStoreData(() => false);
  expect(alert).not.toHaveBeenCalled();

  // Of failures that follow each other closely, only the first is told.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10_000);
  await store.refreshStoreData(() => true);
  clock.mockRestore();
  expect(alert).toHaveBeenCalledTimes(1);
});

test('organisations that nobody could choose are left out of the app’s record', async () => {
  const linked = { id: 'a', apiHost: 'https://a.example' };
  // Only the entry with both id and apiHost may stay: null is no record, and 'b' has no host.
  const record = { id: 'app', linkedOrganizations: [null, linked, { id: 'b' }] };
  const host = createServer((_, response) => response.end(JSON.stringify(record)));
  // Port 0 lets the system choose a free one, which is read back from address().
  await once(host.listen(0), 'listening');
  HostStore.setHost(`http://localhost:${(host.address() as AddressInfo).port}`);
  const store = new RiderAuthenticatorStoreClass();
  await store.fetchGlobalApp();
  host.close();
  expect(store.globalApp?.linkedOrganizations).toEqual([linked]);
});

test('an expired login takes all logins of its organisation along', () => {
  const store = new RiderAuthenticatorStoreClass();
  const login = (organizationId: string, expires?: number) => ({
    organizationId,
    expires,
    userOrgToken: `${organizationId} ${expires}`,
  });
  const later = Math.floor(Date.now() / 1000) + 3600;
  // 'a' has one expired and one valid login and loses both; 'b' is valid for another hour, and 'c'
  // has no expiry and so never runs out.
  store.orgLoginDataList = [login('a', 1), login('a', later), login('b', later), login('c')];
  store.removeExpiredTokens();
  expect(store.getOrgLoginDataList().map(({ organizationId }) => organizationId)).toEqual([
    'b',
    'c',
  ]);
});

test('changing the organisation keeps the stored login, signing out removes it', async () => {
  const { store, token } = await signIn();
  // logout clears stores through the manager, so this one has to be registered. Its clear method
  // leaves orgLoginDataList alone.
  PersistentStoreManager.setStores({ restored: [], cleared: [store] });
  await store.logout();
  expect(store.userOrgToken).toBeNull();
  expect(store.getOrgLoginDataList()).toHaveLength(1);

  // The first logout has removed the token, by which removeCurrentOrgLoginData finds the login. No
  // organisation was fetched here to fall back on.
  store.setUserOrgToken(token);
  store.removeCurrentOrgLoginData();
  await store.logout();
  expect(store.getOrgLoginDataList()).toHaveLength(0);
});
