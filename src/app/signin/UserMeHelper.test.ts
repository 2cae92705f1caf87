import { AlertHelper } from '@/app/alerts/AlertHelper';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { st } from '@/app/texts/st';
import type { Rider } from '@/domain/records/Rider';
import { shareStandIn } from '../../../test/standIn';
import { AuthenticatorHelper } from './AuthenticatorHelper';
import { UserMeErrorTypes } from './UserMeErrorTypes';
import { UserMeHelper } from './UserMeHelper';

/**
 * Replaced for the whole module, so that no real alert opens and the tests can count calls and
 * read messages.
 */
const alert = jest.spyOn(AlertHelper, 'alert').mockImplementation();
const photo = { uri: 'file:///photo.jpg', name: 'photo.jpg', type: 'image/jpeg' };
const { DisablePhotoEditingFeatureFlagEnabled, DisableUpdatingDefaultProfileFields } =
  UserMeErrorTypes;

const standIn = shareStandIn();
beforeEach(async () => {
  // Comes first, so that faults and changes left by the previous test don't disturb this sign-in.
  await standIn.control('POST', 'reset');
  await standIn.signIn();
  await AuthenticatorHelper.fetchUserData();
  const organizationId = String(
    AuthenticatorHelper.parseJwt(AuthenticatorHelper.getUserOrgToken()).organizationId,
  );
  await standIn.control('PUT', `organizations/${organizationId}/flags`, {
    only: [
      FeatureFlag.DisableDodudEruPhotoEditing,
      FeatureFlag.DisableUpdatingDefaultProfileFields,
    ],
  });
  // Must follow the change of flags, as hasFeatureFlag reads the organisation held by the store
  // and not the platform.
  await AuthenticatorHelper.fetchOrganizationData(organizationId);
});

/**
 * `stored` is laid over the signed-in rider before the change is tried. Without `refusal` the
 * change must be saved.
 */
type Case = {
  stored?: Partial<Rider>;
  change: Partial<Rider>;
  hasPhoto?: boolean;
  refusal?: UserMeErrorTypes;
};
// A missing last name, null or empty, may be filled in on its own. With lastName null, { lastName:
// 'Ng' } is saved, but adding firstName 'Alex' replaces a first name that is already there and is
// refused. When both are null, both may be set.
test.each<Case>([
  { change: { email: 'new@mail.example' } },
  { change: { firstName: 'Robin', lastName: 'Lindqvist' } },
  { change: { firstName: 'Alex' }, refusal: DisableUpdatingDefaultProfileFields },
  { stored: { firstName: null, lastName: null }, change: { firstName: 'Alex', lastName: 'Ng' } },
  { stored: { lastName: null }, change: { lastName: 'Ng' } },
  { stored: { lastName: '' }, change: { lastName: 'Ng' } },
  {
    stored: { lastName: null },
    change: { firstName: 'Alex', lastName: 'Ng' },
    refusal: DisableUpdatingDefaultProfileFields,
  },
  { change: {}, hasPhoto: true, refusal: DisablePhotoEditingFeatureFlagEnabled },
])('where photo and name are fixed: %j', async ({ stored, change, hasPhoto, refusal }) => {
  AuthenticatorHelper.optimisticallyUpdateRider({ ...AuthenticatorHelper.getRider(), ...stored });
  // Forgets the calls of the setup, so that the empty list expected of a refusal proves that
  // nothing was sent for this change.
  await standIn.control('DELETE', 'calls');
  const update = UserMeHelper.updateUserProfile(change, hasPhoto ? photo : undefined);
  if (refusal) {
    // The reason is carried in the error's cause, so that is compared rather than its message.
    await expect(update).rejects.toMatchObject({ cause: refusal });
    await expect(standIn.control('GET', 'calls')).resolves.toEqual([]);
  } else {
    await update;
    expect(AuthenticatorHelper.rider).toMatchObject(change);
    expect(AuthenticatorHelper.user).toBe(AuthenticatorHelper.rider);
  }
});

test('a profile whose photo takes its time is still saved for its own rider', async () => {
  const { organization, rider } = AuthenticatorHelper;
  const token = AuthenticatorHelper.getUserOrgToken();
  // Lifts the flags in the local record only; otherwise the photo would be refused before anything
  // is sent.
  AuthenticatorHelper.organization = { ...organization!, featureFlags: [] };
  const file = new File(['picture'], 'photo.jpg', { type: 'image/jpeg' });
  const update = UserMeHelper.updateUserProfile({ email: 'new@mail.example' }, file);
  // Changes the session while the update is still running. The update must go on for the rider who
  // began it, yet leave the store alone.
  AuthenticatorHelper.setUserOrgToken('of the next rider');
  await update;
  // Identity shows that the late answer didn't even put an equal record in place.
  expect(AuthenticatorHelper.rider).toBe(rider);

  // With the first token back, a fresh fetch shows that the email and the photo did reach the
  // platform.
  AuthenticatorHelper.setUserOrgToken(token);
  await AuthenticatorHelper.fetchUserData();
  expect(AuthenticatorHelper.rider).toMatchObject({
    email: 'new@mail.example',
    photoUrl: expect.any(String),
  });
});

test('a changed phone number needs its code; what fails is told and answered with false', async () => {
  const number = '+16045550177';
  await expect(UserMeHelper.userMePhoneRequest(number)).resolves.toBe(true);
  // A wrong code is told once and gives false; the request stays open, as the right code is still
  // taken below.
  await expect(UserMeHelper.userMeVerifyPhone('0000')).resolves.toBe(false);
  expect(alert).toHaveBeenCalledTimes(1);

  const codes = await standIn.control<Record<string, string>>('GET', 'codes');
  await expect(UserMeHelper.userMeVerifyPhone(codes[number]!)).resolves.toBe(true);

  // Without a token there is no session to ask for, and this too is answered with false instead of
  // an exception.
  AuthenticatorHelper.clear();
  await expect(UserMeHelper.userMePhoneRequest(number)).resolves.toBe(false);
});

test('a phone number counts as changed only if it was, when the answer gets lost', async () => {
  const number = '+16045550178';
  const disturb = (method: string, path: string, effect: object) =>
    standIn.disturb(method, `users/me/${path}`, effect);
  await UserMeHelper.userMePhoneRequest(number);
  const { [number]: code = '' } = await standIn.control<Record<string, string>>('GET', 'codes');
  const { networkErrorContent } = st.helpers.errorHelpers;
  // Drops earlier calls, so that the messages compared below come from the two failed checks
  // alone.
  alert.mockClear();

  // The request itself fails, so the number can't have changed.
  await disturb('POST', 'phone/verify', { refuse: true });
  await expect(UserMeHelper.userMeVerifyPhone(code)).resolves.toBe(false);
  // Here the code is taken but its answer is lost. As reading the rider fails as well, nothing
  // shows that the number has changed, and the result stays false.
  await disturb('POST', 'phone/verify', { lose: true });
  await disturb('GET', 'rider', { refuse: true });
  await expect(UserMeHelper.userMeVerifyPhone(code)).resolves.toBe(false);
  const told = alert.mock.calls.map(([, message]) => message);
  // One message for each failed check, both speaking of the network and not of a wrong code.
  expect(told).toEqual([networkErrorContent(), networkErrorContent()]);

  // The platform has taken the code, and refuses it now.
  await expect(UserMeHelper.userMeVerifyPhone(code)).resolves.toBe(true);
});

test('an answer without its record changes nothing', async () => {
  const { rider } = AuthenticatorHelper;
  const empty = (path: string) =>
    standIn.control('POST', 'faults', { path, effect: { body: 'record' } });
  await empty('users/me/rider');
  await expect(UserMeHelper.updateUserProfile({ email: 'a@b.example' })).rejects.toThrow();
  await empty('organizations/*');
  // The id doesn't matter: the fault covers each single organisation, and demandRecord rejects
  // before the store is touched.
  await expect(AuthenticatorHelper.fetchOrganizationData('a')).rejects.toThrow();
  expect(AuthenticatorHelper.rider).toBe(rider);
  expect(AuthenticatorHelper.organization?.id).toBeTruthy();
});

test('what the answer to a saved profile lacks stays as it was, or as the rider has saved it', async () => {
  const { rider } = AuthenticatorHelper;
  // Cuts the answers down to the id, so the other members have to come from elsewhere.
  await standIn.control('POST', 'faults', { path: '*', effect: { body: 'id' } });
  const change = { email: 'new@mail.example' };
  await UserMeHelper.updateUserProfile(change);
  // Expected is the earlier rider with the change laid over it: the new email is kept though the
  // answer doesn't repeat it.
  expect(AuthenticatorHelper.user).toEqual({ ...rider, ...change });
});

test('an organisation without flags has no features', async () => {
  await standIn.control('POST', 'faults', { path: '*', effect: { body: 'id' } });
  // fetchOrganizationData puts an empty list where the flags are missing, so the lookup gives
  // false rather than throwing.
  await AuthenticatorHelper.fetchOrganizationData(AuthenticatorHelper.organization!.id);
  expect(AuthenticatorHelper.hasFeatureFlag(FeatureFlag.Tickets)).toBe(false);
});
