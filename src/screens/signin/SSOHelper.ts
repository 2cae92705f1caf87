import type { ApiClient } from '@/api-client/client/ApiClient';
import { Constants } from '@/app/configuration/Constants';
import { authenticationSession } from '@/device/authenticationSession';
import type { AuthenticationResult } from '@/device/authenticationSession.types';

interface WorkosCode {
  /** Trades for a sign-in, once. Missing when the rider left the page. */
  code?: string;
  ssoSessionStatus: string;
}

/** Single sign-on: riders prove who they are to their organisation's identity provider. */
export class SSOHelper {
  static async getWorkosCode(apiClient: ApiClient, apiHost: string): Promise<WorkosCode> {
    const redirectUri = authenticationSession.getReturnAddress('login');
    const { authorizationUrl } = await apiClient.workos.auth({
      domain: Constants.SSO_DOMAIN ?? '',
      redirectURI: `${apiHost}/v1/identity/workos/riderRedirect`,
      state: JSON.stringify({ mobileAppId: Constants.MOBILE_APP_ID, redirectUri }),
    });
    if (!authorizationUrl) throw new Error('Unable to create authorizationUrl for SSO login');

    const result = await authenticationSession.open(authorizationUrl, redirectUri);
    if (result.type === 'cancel' || result.type === 'dismiss') {
      return { ssoSessionStatus: result.type };
    }
    if (!SSOHelper.isWebBrowserRedirectResult(result)) {
      throw new Error(
        'SSO login response did not return a valid url as part of redirect response ',
      );
    }
    const code = new URL(result.url).searchParams.get('code');
    if (code === null) throw new Error('Incorrectly formatted WorkOs code');
    return { code, ssoSessionStatus: result.type };
  }

  static isWebBrowserRedirectResult(
    result: AuthenticationResult,
  ): result is AuthenticationResult & { url: string } {
    return !!result.url;
  }
}
