import { getLoginApi } from '@/app/requests/getLoginApi';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { handleRefusedCode } from '@/app/signin/handleRefusedCode';
import { setSession } from '@/app/signin/setSession';
import { LanguageHelper } from '@/app/texts/LanguageHelper';
import type { VerificationMethod } from '@/domain/enumerations/VerificationMethod';
import type { LinkedOrganization } from '@/domain/records/GlobalApp';
import { handleActionError } from '@/app/errors/handleActionError';
import { loadSignIn } from '../loadSignIn';

/** Signs a rider in to one organisation by a code sent to a phone. */
export class PhoneLogin {
  /** Set once the code was right. */
  private token: string | null = null;

  constructor(private readonly organization: LinkedOrganization) {}

  async requestCode(phoneNumber: string, reCaptchaToken: string): Promise<void> {
    const { id: organizationId, apiHost } = this.organization;
    const { auth } = getLoginApi(apiHost);
    await auth.phoneLoginRequest({ phoneNumber, organizationId }, reCaptchaToken);
  }

  async requestCodeAgain(
    phoneNumber: string,
    verificationMethod: VerificationMethod,
  ): Promise<void> {
    const { id: organizationId, apiHost } = this.organization;
    const { auth } = getLoginApi(apiHost, LanguageHelper.getCurrentLanguageCode());
    await auth.phoneLoginRequest({ phoneNumber, organizationId, verificationMethod });
  }

  /**
   * False when it failed, which the rider was told, or when it is no longer wanted. A code serves
   * once: when it was right and what came after it failed, the next try goes on from there.
   */
  async signIn(phoneNumber: string, code: string, isWanted: () => boolean): Promise<boolean> {
    const isVerified = !!this.token && AuthenticatorHelper.userOrgToken === this.token;
    if (!isVerified && !(await this.verify(phoneNumber, code, isWanted))) return false;

    try {
      return (await loadSignIn(this.organization.id)) && isWanted();
    } catch (error) {
      handleActionError(error);
      return false;
    }
  }

  private async verify(
    phoneNumber: string,
    code: string,
    isWanted: () => boolean,
  ): Promise<boolean> {
    const { id, apiHost } = this.organization;
    const isCurrent = AuthenticatorHelper.beginSession();
    try {
      const answer = { phoneNumber, code, organizationId: id };
      const { userId, token } = await getLoginApi(apiHost).auth.phoneLoginVerify(answer);
      // The rider didn't wait, and signed in elsewhere or is about to.
      if (!isCurrent() || !isWanted()) return false;

      setSession({ userId, regionalHost: apiHost, userOrgToken: token });
      AuthenticatorHelper.addToLoginList(token);
      this.token = token;
      return true;
    } catch (error) {
      handleRefusedCode('Phone verification failed', error);
      return false;
    }
  }
}
