import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { deviceFacts } from '@/device/deviceFacts';
import { pushService } from '@/device/pushService';
import type { Device } from '@/domain/records/Device';
import { shareStandIn } from '../../../test/standIn';
import { NotificationsHelper } from './NotificationsHelper';

jest.mock('@/device/deviceFacts', () => ({
  deviceFacts: { osVersion: 34, isPhysicalDevice: true },
}));
jest.mock('@/device/pushService', () => ({
  pushService: { isPermitted: jest.fn(), requestPermission: jest.fn(), getToken: jest.fn() },
}));
const phone = jest.mocked(pushService);

const platform = shareStandIn();

beforeEach(async () => {
  await platform.control('POST', 'reset');
  phone.isPermitted.mockResolvedValue(true);
  phone.getToken.mockResolvedValue('token 1');
  await platform.signIn();
});

const register = () => NotificationsHelper.requestPushAndUpdateDeviceInfo();
const getRecords = () => platform.control<Device[]>('GET', 'records/devices');

test('an install is registered once and keeps its token current', async () => {
  await register();
  expect(await getRecords()).toMatchObject([
    { status: 'active', expoToken: 'token 1', deviceOS: 'android', deviceVersion: '34' },
  ]);

  phone.getToken.mockResolvedValue('token 2');
  await register();
  expect(await getRecords()).toMatchObject([{ status: 'active', expoToken: 'token 2' }]);
});

test('signing out ends the registration, however many earlier ones there were', async () => {
  for (let time = 0; time < 12; time += 1) {
    await register();
    await NotificationsHelper.archiveDevice();
  }
  await register();
  await NotificationsHelper.archiveDevice();

  const records = await getRecords();
  expect(records).toHaveLength(13);
  expect(records.filter(({ status }) => status !== 'inactive')).toEqual([]);
});

test('a failed end of the registration is made good later, unless the rider is back', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  const signOut = async () => {
    const fault = { path: 'devices', effect: { status: 503 }, times: 1 };
    await platform.control('POST', 'faults', fault);
    await NotificationsHelper.archiveDevice();
    AuthenticatorHelper.clear();
    expect(await getRecords()).toMatchObject([{ status: 'active' }]);
  };
  await register();
  await signOut();
  await platform.signIn();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(jest.getTimerCount()).toBe(0);

  await signOut();
  await jest.advanceTimersByTimeAsync(60_000);
  while (jest.getTimerCount() > 0) await getRecords();
  jest.useRealTimers();
  expect(await getRecords()).toMatchObject([{ status: 'inactive' }]);
});

test('a refused token ends quietly, and the other logins stay', async () => {
  const logins = [{ organizationId: 'a', userOrgToken: 'b' }];
  AuthenticatorHelper.orgLoginDataList = logins;
  await platform.signIn({ expires: 1 });
  await NotificationsHelper.archiveDevice();
  expect(AuthenticatorHelper.orgLoginDataList).toEqual(logins);
  expect(AuthenticatorHelper.userOrgToken).not.toBeNull();
});

test('a phone that gets no token does without notifications', async () => {
  phone.getToken.mockRejectedValue(new Error('No Google services'));
  await register();
  expect(await getRecords()).toEqual([]);
});

test('a rider who declines notifications is asked, and gets none', async () => {
  await register();
  phone.isPermitted.mockResolvedValue(false);
  phone.requestPermission.mockResolvedValue(false);
  await register();
  expect(await getRecords()).toMatchObject([{ status: 'inactive' }]);
});

test('an emulator is not registered', async () => {
  Object.assign(deviceFacts, { isPhysicalDevice: false });
  await register();
  Object.assign(deviceFacts, { isPhysicalDevice: true });
  expect(await getRecords()).toEqual([]);
});

test.each([
  { method: 'GET', calls: 1 },
  { method: 'POST', calls: 2 },
])('a rider who signs out during the $method is not registered afterwards', async (row) => {
  const fault = { path: 'devices', method: row.method, effect: { hold: true }, times: 1 };
  const { id } = await platform.control<{ id: string }>('POST', 'faults', fault);
  const registered = register();
  while ((await platform.control<unknown[]>('GET', 'calls')).length < row.calls);
  AuthenticatorHelper.clear();
  await platform.control('POST', `faults/${id}/release`);
  await registered;
  expect((await getRecords()).filter(({ status }) => status !== 'inactive')).toEqual([]);
});
