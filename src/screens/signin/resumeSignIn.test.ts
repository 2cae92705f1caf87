import { AlertHelper } from '@/app/alerts/AlertHelper';
import { HostStore } from '@/app/hosts/HostStore';
import { PersistentStoreManager } from '@/app/persistence/PersistentStoreManager';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { LinkedOrganization } from '@/domain/records/GlobalApp';
import type { Organization } from '@/domain/records/Organization';
import { shareStandIn } from '../../../test/standIn';
import { resumeSignIn } from './resumeSignIn';

const alert = jest.spyOn(AlertHelper, 'alert').mockImplementation();

const standIn = shareStandIn();
let organization: LinkedOrganization;
beforeAll(async () => {
  HostStore.setHost(standIn.global);
  PersistentStoreManager.setStores({ restored: [], cleared: [AuthenticatorHelper] });
  await AuthenticatorHelper.fetchGlobalApp();
  [organization] = AuthenticatorHelper.globalApp!.linkedOrganizations as [LinkedOrganization];
});
beforeEach(async () => {
  alert.mockClear();
  AuthenticatorHelper.clear();
  AuthenticatorHelper.clearOrgLoginDataList();
  AuthenticatorHelper.setRegionalHost('https://before.example');
  for (const { id: organizationId } of AuthenticatorHelper.globalApp!.linkedOrganizations) {
    const login = await standIn.control<{ token: string }>('POST', 'tokens', { organizationId });
    AuthenticatorHelper.addToLoginList(login.token);
  }
});

const resume = () => resumeSignIn(organization, AuthenticatorHelper.getOrgLoginDataList()[0]!);

test('a kept login signs in without a code', async () => {
  await expect(resume()).resolves.toBe(true);
  expect(AuthenticatorHelper.user?.firstName).toBe('Robin');
});

test('a kept login begins without the organisation of a sign-in that the rider has left', async () => {
  AuthenticatorHelper.organization = { id: 'left' } as Organization;
  const resumed = resume();
  expect(AuthenticatorHelper.organization).toBeNull();
  await resumed;
});

test.each([
  { what: 'no answer', effect: { refuse: true }, kept: 3 },
  { what: 'a server error', effect: { status: 503 }, kept: 3 },
  // Or the rider would press a row that says "Logged in" again and again.
  { what: 'a refused token', effect: { status: 401 }, kept: 2 },
])('after $what nobody is signed in, and the rider is told', async ({ effect, kept }) => {
  await standIn.control('POST', 'faults', { path: 'organizations/*', times: 1, effect });
  await expect(resume()).resolves.toBe(false);
  expect(alert).toHaveBeenCalledTimes(1);
  expect(AuthenticatorHelper.userOrgToken).toBeNull();
  expect(AuthenticatorHelper.user).toBeNull();
  expect(AuthenticatorHelper.regionalHost).toBe('https://before.example');
  expect(AuthenticatorHelper.getOrgLoginDataList()).toHaveLength(kept);
});

test('a kept login that answers after the rider chose another one leaves that one alone', async () => {
  const resumed = resume();
  AuthenticatorHelper.clear();
  AuthenticatorHelper.setUserOrgToken('another');
  await expect(resumed).resolves.toBe(false);
  expect(AuthenticatorHelper.userOrgToken).toBe('another');
  expect(AuthenticatorHelper.organization).toBeNull();
  expect(alert).not.toHaveBeenCalled();
});
