import { AlertHelper } from '@/app/alerts/AlertHelper';
import { HostStore } from '@/app/hosts/HostStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { VerificationMethod } from '@/domain/enumerations/VerificationMethod';
import type { LinkedOrganization } from '@/domain/records/GlobalApp';
import { shareStandIn } from '../../../../test/standIn';
import { PhoneLogin } from './PhoneLogin';

const phoneNumber = '+16045550143';
const alert = jest.spyOn(AlertHelper, 'alert').mockImplementation();

const standIn = shareStandIn();
let organization: LinkedOrganization;
beforeAll(async () => {
  HostStore.setHost(standIn.global);
  await AuthenticatorHelper.fetchGlobalApp();
  [organization] = AuthenticatorHelper.globalApp!.linkedOrganizations as [LinkedOrganization];
});
beforeEach(async () => {
  AuthenticatorHelper.clear();
  alert.mockClear();
  await standIn.control('POST', 'reset');
});

const isWanted = () => true;
const readCode = async () =>
  (await standIn.control<Record<string, string>>('GET', 'codes'))[phoneNumber]!;

test('the first request proves a person, the next ones name the way and the language', async () => {
  const login = new PhoneLogin(organization);
  await login.requestCode(phoneNumber, 'human');
  await login.requestCodeAgain(phoneNumber, VerificationMethod.Voice);

  const [first, again] = await standIn.control<{ headers: Record<string, string>; body: object }[]>(
    'GET',
    'calls',
  );
  expect(first?.headers).toMatchObject({ 'x-yarvo-recaptcha-token': 'human' });
  expect(first?.body).toEqual({ phoneNumber, organizationId: organization.id });
  expect(again?.headers['accept-language']).toHaveLength(2);
  expect(again?.headers).not.toHaveProperty('x-yarvo-recaptcha-token');
  expect(again?.body).toMatchObject({ verificationMethod: 'voice' });
});

test('a wrong code signs nobody in', async () => {
  const login = new PhoneLogin(organization);
  await login.requestCode(phoneNumber, 'human');
  await expect(login.signIn(phoneNumber, '0000', isWanted)).resolves.toBe(false);
  expect(alert).toHaveBeenCalledTimes(1);
  expect(AuthenticatorHelper.userOrgToken).toBeNull();
});

test('a right code serves once: when the loads after it fail, the next try goes on with them', async () => {
  const login = new PhoneLogin(organization);
  await login.requestCode(phoneNumber, 'human');
  const code = await readCode();
  await standIn.control('POST', 'faults', {
    path: 'users/me/rider',
    times: 1,
    effect: { refuse: true },
  });
  await expect(login.signIn(phoneNumber, code, isWanted)).resolves.toBe(false);
  expect(alert).toHaveBeenCalledTimes(1);

  await expect(login.signIn(phoneNumber, code, isWanted)).resolves.toBe(true);
  expect(AuthenticatorHelper.organization?.id).toBe(organization.id);
  expect(AuthenticatorHelper.getOrgLoginDataList()).toHaveLength(1);
});

test('a code that passes after the rider signed in elsewhere changes nothing', async () => {
  const login = new PhoneLogin(organization);
  await login.requestCode(phoneNumber, 'human');
  const code = await readCode();
  const signedIn = login.signIn(phoneNumber, code, isWanted);
  AuthenticatorHelper.setUserOrgToken('another');
  await expect(signedIn).resolves.toBe(false);
  expect(AuthenticatorHelper.userOrgToken).toBe('another');
});

test('a code that passes after the rider has gone back signs nobody in', async () => {
  const login = new PhoneLogin(organization);
  await login.requestCode(phoneNumber, 'human');
  await expect(login.signIn(phoneNumber, await readCode(), () => false)).resolves.toBe(false);
  expect(AuthenticatorHelper.userOrgToken).toBeNull();
  expect(alert).not.toHaveBeenCalled();
});
