import { AlertHelper } from '@/app/alerts/AlertHelper';
import { RiderConstants } from './RiderConstants';

const full = {
  APP_NAME: 'Here',
  MOBILE_APP_ID: 'id',
  API_HOST: 'https://here.example',
  SHOW_ALL_ORGANIZATIONS: null,
  AUTH_TYPE: 'sso',
  SSO_PROVIDER_NAME: '',
  SSO_DOMAIN: 'here.example',
  TRACK_MIXPANEL_EVENTS: false,
  APP_STORE_TITLE: 'Here',
  PRIVACY_POLICY: 'https://here.example/privacy',
  BUILD_ENVIRONMENT: 'testing',
  eas: { projectId: 'id' },
};
const without = (...keys: string[]) =>
  Object.fromEntries(Object.entries(full).filter(([key]) => !keys.includes(key)));

test.each([
  { name: 'a full record', configuration: full, missing: null },
  {
    name: 'no single sign-on where codes are sent',
    configuration: { ...without('SSO_PROVIDER_NAME', 'SSO_DOMAIN'), AUTH_TYPE: 'standard' },
    missing: null,
  },
  { name: 'no identity domain', configuration: without('SSO_DOMAIN'), missing: 'SSO_DOMAIN' },
  {
    name: 'an unknown login kind',
    configuration: without('SSO_DOMAIN', 'AUTH_TYPE', 'SSO_PROVIDER_NAME'),
    missing: 'AUTH_TYPE,SSO_PROVIDER_NAME,SSO_DOMAIN',
  },
])('$name: missing $missing', ({ configuration, missing }) => {
  const alert = jest.spyOn(AlertHelper, 'alert').mockClear().mockReturnValue();
  new RiderConstants({ APP_CONFIG: configuration });
  expect(alert.mock.calls).toEqual(
    missing
      ? [[`App is not correctly configured. "${missing}" keys are missing from configuration`]]
      : [],
  );
});

test('the page comes before the running code’s manifest, that before what is built in', () => {
  const named = (APP_NAME: string) => ({ ...full, APP_NAME });
  const read = (page?: object, manifest?: object) =>
    new RiderConstants(
      { APP_CONFIG: page as Record<string, unknown> },
      { getConfiguration: () => manifest as Record<string, unknown> },
      named('built in'),
    ).getConstants.APP_NAME;

  expect(read(named('page'), named('manifest'))).toBe('page');
  expect(read(undefined, named('manifest'))).toBe('manifest');
  expect(read()).toBe('built in');
});
