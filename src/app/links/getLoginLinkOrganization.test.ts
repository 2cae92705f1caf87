import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { GlobalApp } from '@/domain/records/GlobalApp';
import { getLoginLinkOrganization } from './getLoginLinkOrganization';

const terms = { termsOfUseUrl: 'https://maker/use', privacyPolicyUrl: 'https://maker/privacy' };

test('a link chooses among the app’s organisations, names their terms and may offer a call', () => {
  const linked = {
    id: 'o',
    name: 'Here',
    apiHost: 'https://api.here.example',
    enableCallForVerificationCode: false,
  };
  const globalApp: unknown = { linkedOrganizations: [linked] };
  AuthenticatorHelper.globalApp = globalApp as GlobalApp;

  expect(getLoginLinkOrganization({ id: 'other', apiHost: 'https://evil' }, terms)).toBeNull();
  expect(
    getLoginLinkOrganization(
      {
        id: 'o',
        name: 'There',
        apiHost: 'https://evil',
        termsOfUseUrl: 'https://here.example/use',
        privacyPolicyUrl: 'javascript:alert(1)',
        enableCallForVerificationCode: 'false',
      },
      terms,
    ),
  ).toEqual({
    ...linked,
    termsOfUseUrl: 'https://here.example/use',
    privacyPolicyUrl: 'https://maker/privacy',
    enableCallForVerificationCode: true,
  });
  expect(getLoginLinkOrganization({ id: 'o' }, terms)).toEqual({ ...linked, ...terms });
});
