import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { LinkedOrganization, Terms } from '@/domain/records/GlobalApp';

/**
 * The organisation whose login a link asks for, or null when the app doesn't serve it. Anyone can
 * make a link, so the host and all else come from the app's own record: a link may only name the
 * terms and offer the phone call.
 */
export function getLoginLinkOrganization(
  query: Record<string, string>,
  defaultTerms: Terms,
): LinkedOrganization | null {
  const organizations = AuthenticatorHelper.globalApp?.linkedOrganizations ?? [];
  const linked = organizations.find(({ id }) => id === query.id);
  if (!linked) return null;

  const { termsOfUseUrl, privacyPolicyUrl, enableCallForVerificationCode } = query;
  return {
    ...linked,
    // Any text switches it on, even "false".
    enableCallForVerificationCode:
      !!enableCallForVerificationCode || linked.enableCallForVerificationCode,
    termsOfUseUrl: isHttps(termsOfUseUrl) ? termsOfUseUrl : defaultTerms.termsOfUseUrl,
    privacyPolicyUrl: isHttps(privacyPolicyUrl) ? privacyPolicyUrl : defaultTerms.privacyPolicyUrl,
  };
}

const isHttps = (address: string | undefined): address is string =>
  !!address && /^https:\/\/[^/]/i.test(address);
