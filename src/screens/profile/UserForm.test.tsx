import { render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Rider } from '@/domain/records/Rider';
import { shareStandIn } from '../../../test/standIn';
import { UserForm } from './UserForm';

const platform = shareStandIn();

test('the form begins with the newest name, though the organisation’s questions fail before it comes', async () => {
  await platform.signIn();
  await AuthenticatorHelper.fetchUserData();
  const { firstName } = AuthenticatorHelper.getRider();
  runInAction(() => {
    AuthenticatorHelper.rider = { id: '1', firstName: 'Former' } as Rider;
  });
  await platform.disturb('GET', 'users/me/rider', { delay: 300 });
  await platform.disturb('GET', 'customSchemas/nativeObjectExtensions', { status: 500 });

  render(<UserForm onSubmit={async () => {}} isLoading={false} />);
  expect((await screen.findByTestId('firstName')).props.value).toBe(firstName);
});
