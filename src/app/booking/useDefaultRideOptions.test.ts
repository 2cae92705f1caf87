import { renderHook } from '@testing-library/react-native';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { shareStandIn } from '../../../test/standIn';
import { useDefaultRideOptions } from './useDefaultRideOptions';

const standIn = shareStandIn();

test('what was corrected elsewhere stays so when the rider saves what they always need', async () => {
  await standIn.signIn();
  await AuthenticatorHelper.fetchUserData();
  const { result } = await renderHook(useDefaultRideOptions);
  const corrected = { lastName: 'Ng', email: 'new@mail.example' };
  await standIn.control('PATCH', `records/riders/${AuthenticatorHelper.userId}`, corrected);

  const changes = { defaultRiders: [{ type: 'senior' as const, count: 1 }] };
  await result.current.updateUser(changes);
  expect(AuthenticatorHelper.rider).toMatchObject({ ...corrected, ...changes });
});
