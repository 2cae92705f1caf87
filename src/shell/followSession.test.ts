/*
 * Follows one session from sign-in to logout and checks when crash reports get and lose the
 * rider's name, and that the device is archived while the token is still there. The Sentry calls
 * and the archiving are replaced by mocks; the sign-in state is the real one.
 */
import { runInAction } from 'mobx';
import { Sentry } from '@/app/errors/Sentry';
import { NotificationsHelper } from '@/app/push/NotificationsHelper';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Organization } from '@/domain/records/Organization';
import type { Rider } from '@/domain/records/Rider';
import { followSession } from './followSession';
import { setStoreLists } from './storeLists';

const setUser = jest.spyOn(Sentry, 'sentrySetUser').mockReturnValue();
const clearUser = jest.spyOn(Sentry, 'clearUser').mockReturnValue();
// Without the token the platform wouldn't listen any more.
const archive = jest.spyOn(NotificationsHelper, 'archiveDevice').mockImplementation(async () => {
  expect(AuthenticatorHelper.userOrgToken).toBe('token');
});

test('reports name the rider from the completed sign-in until its end, and no push outlasts it', async () => {
  setStoreLists();
  followSession();
  AuthenticatorHelper.setUserOrgToken('token');
  AuthenticatorHelper.optimisticallyUpdateRider({ id: 'r' } as Rider);
  // A token and a rider aren't enough: the name waits for the organization.
  expect(setUser).not.toHaveBeenCalled();
  const organization = { id: 'o', name: 'Pelimo', featureFlags: [] as string[] } as Organization;
  runInAction(() => (AuthenticatorHelper.organization = organization));
  expect(setUser).toHaveBeenLastCalledWith('r', organization);

  // Forgets the earlier calls, as the autorun clears the user when it first runs with nobody
  // signed in.
  clearUser.mockClear();
  await AuthenticatorHelper.logout();
  expect(archive).toHaveBeenCalledTimes(1);
  // Once, so the logout has to drop its values in one go and not run the autorun for each.
  expect(clearUser).toHaveBeenCalledTimes(1);
});
