import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { GlobalApp } from '@/domain/records/GlobalApp';
import { getLoginLinkOrganization } from './getLoginLinkOrganization';

const terms = { termsOfUseUrl: 'https://maker/use', privacyPolicyUrl: 'https://maker/privacy' };

test('a link chooses among the app’s organisations and may change nothing but their terms', () => {
  const linked = { id: 'o', name: 'Here', apiHost: 'https://api.here.example' };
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
      },
      terms,
    ),
  ).toEqual({
    ...linked,
    termsOfUseUrl: 'https://here.example/use',
    privacyPolicyUrl: 'https://maker/privacy',
  });
});
