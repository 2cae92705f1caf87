import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { uploadFile } from '@/app/requests/files';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { pickDocument } from '@/device/pickDocument';
import type { CustomFieldDefinition } from '@/domain/records/CustomFieldDefinition';
import type { UploadedFile } from '@/domain/records/UploadedFile';
import type { Organization } from '@/domain/records/Organization';
import type { Rider } from '@/domain/records/Rider';
import { getDeliveryChoices } from './getDeliveryChoices';
import { getLanguageChoices } from './getLanguageChoices';
import { ProfileFields } from './ProfileFields';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));

jest.mock('@/app/requests/files', () => ({ uploadFile: jest.fn() }));
jest.mock('@/device/pickDocument', () => ({ pickDocument: jest.fn() }));

const signIn = (rider: Partial<Rider>, ...featureFlags: FeatureFlag[]) =>
  runInAction(() => {
    AuthenticatorHelper.rider = { id: '1', ...rider } as Rider;
    AuthenticatorHelper.organization = { featureFlags } as unknown as Organization;
  });

const ask = (key: string): CustomFieldDefinition => ({
  key,
  label: `Your ${key}`,
  type: 'text',
  isRequired: true,
  status: 'active',
  riderInterfaceVisibility: 'edit',
  hint: null,
  textType: null,
  choices: null,
});

const draw = (customFields?: CustomFieldDefinition[], displayErrors = false) => {
  const onSubmit = jest.fn().mockResolvedValue(undefined);
  render(
    <ProfileFields
      customFields={customFields}
      onSubmit={onSubmit}
      isLoading={false}
      displayErrors={displayErrors}
    />,
  );
  return onSubmit;
};
const write = (key: string, text: string) => fireEvent.changeText(screen.getByTestId(key), text);
const confirm = () => act(async () => fireEvent.press(screen.getByTestId('customFieldBtn')));
const getSummary = () =>
  screen.queryAllByText(/^•/).map(({ props }) => (props.children as string).slice(2));

test('a new rider learns what is missing, mends it and is sent on', async () => {
  signIn({ firstName: null, metadata: null });
  const onSubmit = draw([ask('a.b'), ask('nick')]);

  write('firstName', 'x'.repeat(33));
  write('email', 'robin');
  await confirm();
  expect(onSubmit).not.toHaveBeenCalled();
  expect(getSummary()).toEqual([
    'First Name: First Name must be at most 32 characters',
    'Last Name: Last Name is required',
    'Email: Your email is not valid',
    'Your a.b: This field is required',
    'Your nick: This field is required',
  ]);

  write('firstName', 'Robin');
  write('lastName', 'Lindqvist');
  write('email', 'robin@riders.example ');
  write('a.b', 'x');
  expect(getSummary()).toEqual(['Your nick: This field is required']);
  write('nick', 'Rob');
  await confirm();
  expect(onSubmit).toHaveBeenCalledWith({
    firstName: 'Robin',
    lastName: 'Lindqvist',
    email: 'robin@riders.example',
    metadata: { 'a.b': 'x', nick: 'Rob' },
  });
});

test('a language that only the platform knows holds nobody up, and stays', async () => {
  const rider = { firstName: 'A', lastName: 'B', languagePreference: 'fi' } as unknown as Rider;
  signIn(rider, FeatureFlag.LanguageAndChannelPreferences);
  const onSubmit = draw();
  await confirm();
  expect(onSubmit.mock.lastCall[0].languagePreference).toBeUndefined();
});

test('an organisation’s own "phoneNumber" is another one than the rider’s', async () => {
  signIn({ firstName: 'A', lastName: 'B', phoneNumber: '+1604', metadata: { phoneNumber: '7' } });
  const onSubmit = draw([ask('phoneNumber')]);
  await confirm();
  expect(onSubmit.mock.lastCall[0]).toMatchObject({ metadata: { phoneNumber: '7' } });
});

test('answers are left alone when their questions did not load', async () => {
  signIn({ firstName: 'A', lastName: 'B', metadata: { nick: 'Rob' } });
  const onSubmit = draw();
  await confirm();
  expect(onSubmit.mock.lastCall[0]).not.toHaveProperty('metadata');
});

test('the form waits for a file that is on its way', async () => {
  let finish = (_: UploadedFile) => {};
  jest.mocked(uploadFile).mockReturnValue(new Promise((resolve) => (finish = resolve)));
  const type = 'application/pdf';
  const picked = { file: { uri: 'file:///a.pdf', name: 'a.pdf', type }, mimeType: type };
  jest.mocked(pickDocument).mockResolvedValue(picked);
  signIn({ firstName: 'A', lastName: 'B', metadata: {} });
  const onSubmit = draw([{ ...ask('pass'), type: 'file', isRequired: false }]);

  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Your pass' })));
  await confirm();
  expect(onSubmit).not.toHaveBeenCalled();
  const stored = { id: '1', name: 'a.pdf', size: 4, format: 'pdf' };
  await act(async () => finish(stored));
  await confirm();
  expect(onSubmit.mock.lastCall[0]).toMatchObject({ metadata: { pass: stored } });
});

test('what is missing is listed at once where asked for, and at its field after a try', async () => {
  signIn({ firstName: 'A', lastName: 'B', metadata: {} });
  draw([ask('nick')], true);
  await act(async () => {});
  expect(getSummary()).toEqual(['Your nick: This field is required']);
  expect(screen.queryByText('This field is required')).toBeNull();
  await confirm();
  expect(screen.getByText('This field is required')).toBeTruthy();
});

test('where names are fixed, a missing one can still be given', () => {
  signIn(
    { firstName: 'x'.repeat(40), lastName: null },
    FeatureFlag.DisableUpdatingDefaultProfileFields,
  );
  draw();
  expect(screen.getByTestId('firstName')).toHaveProp('editable', false);
  expect(screen.getByTestId('lastName')).toHaveProp('editable', true);
});

test('a rider is offered the ways and languages in which the organisation can reach them', () => {
  const get = () => getDeliveryChoices().map(({ value }) => value);
  const both = [FeatureFlag.VoiceNotifications, FeatureFlag.SMSRiderNotifications];
  signIn({ email: 'a@b.example', phoneNumber: '+1604' });
  expect(get()).toEqual(['email', 'push']);
  signIn({ phoneNumber: '+1604' }, ...both);
  expect(get()).toEqual(['sms', 'phoneCall', 'push']);
  signIn({}, ...both);
  expect(get()).toEqual(['push']);

  runInAction(() => {
    const languages = { defaultLanguage: 'en', additionalLanguages: ['fr', 'nb'] };
    AuthenticatorHelper.organization = languages as unknown as Organization;
  });
  expect(getLanguageChoices().map(({ value }) => value)).toEqual(['en', 'nb', 'fr']);
});
