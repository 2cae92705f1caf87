import { runInAction } from 'mobx';
import { RootNavigation } from '@/app/navigation/RootNavigation';
import * as requests from '@/app/requests/customFields';
import { NotificationsHelper } from '@/app/push/NotificationsHelper';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Organization } from '@/domain/records/Organization';
import type { Rider } from '@/domain/records/Rider';
import { AppVersionHelper } from '@/screens/signin/AppVersionHelper';
import { homeRootViewOnMount } from './homeRootViewOnMount';

const checkVersion = jest.spyOn(AppVersionHelper, 'checkIsAppOutdated').mockResolvedValue();
const register = jest
  .spyOn(NotificationsHelper, 'requestPushAndUpdateDeviceInfo')
  .mockResolvedValue();

const required = {
  key: 'emergencyContact',
  type: 'text',
  isRequired: true,
  status: 'active',
  riderInterfaceVisibility: 'edit',
};
const askFor = (...fields: object[]) =>
  jest
    .spyOn(requests, 'getNativeObjectExtensions')
    .mockResolvedValue({ rider: { fields } } as never);
const signIn = (rider: Partial<Rider>) =>
  runInAction(() => {
    AuthenticatorHelper.userOrgToken = 'token';
    AuthenticatorHelper.organization = { featureFlags: [] as string[] } as Organization;
    AuthenticatorHelper.optimisticallyUpdateRider({
      id: '1',
      firstName: 'Mia',
      lastName: 'Berg',
      metadata: {},
      ...rider,
    } as Rider);
  });

jest.spyOn(RootNavigation.navigationRef, 'getRootState').mockReturnValue({ routes: [] } as never);
const onDone = () => {};
const openProfile = jest.fn();
beforeEach(() => jest.clearAllMocks());

test.each([
  [{ lastName: null }, required, { isOnboarding: true, onDone }],
  [{}, required, { isOnboarding: true, displayErrors: true }],
  [{ metadata: { emergencyContact: null } }, required, null],
  [{ metadata: null }, required, null],
  [{}, { ...required, isRequired: false }, null],
  [{}, { ...required, status: 'archived' }, null],
  [{}, { ...required, riderInterfaceVisibility: 'view' }, null],
  // They could never leave the profile.
  [{}, { ...required, type: 'ofANewerPlatform' }, null],
])('a rider with %j, asked for %j, is led to the profile with %j', async (rider, field, params) => {
  signIn(rider);
  askFor(field);
  await homeRootViewOnMount(openProfile, onDone);
  expect(register).toHaveBeenCalled();
  expect(openProfile.mock.calls).toEqual(params ? [[params]] : []);
});

test.each([
  [{}, null],
  [{ lastName: null }, { isOnboarding: true, onDone }],
])('where a step fails, a rider with %j is led to the profile with %j', async (rider, params) => {
  signIn(rider);
  askFor(required);
  checkVersion.mockRejectedValueOnce(new Error('No answer'));
  await expect(homeRootViewOnMount(openProfile, onDone)).rejects.toThrow('No answer');
  expect(register).not.toHaveBeenCalled();
  expect(openProfile.mock.calls).toEqual(params ? [[params]] : []);
});

test('who signed out meanwhile isn’t asked for a profile', async () => {
  signIn({ lastName: null });
  register.mockImplementationOnce(async () => signIn({ lastName: null }));
  register.mockImplementationOnce(async () => AuthenticatorHelper.setUserOrgToken('another'));
  await homeRootViewOnMount(openProfile, onDone);
  await homeRootViewOnMount(openProfile, onDone);
  expect(openProfile).toHaveBeenCalledTimes(1);
});
