/*
 * Gathers the sign-in calls: password reset and login by e-mail, login by phone code, a test
 * login, and the requests for organisation tokens. The class has no base, so nearly every path is
 * written out in place. Password reset and phone login take two steps, a request and then a verify
 * that carries the code. The request step resolves with nothing, so the caller must keep the phone
 * number and organisation for the second step.
 */
import { bodyOf, nothingOf } from '@/api-client/agent/answers';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import type { Scope } from '@/domain/enumerations/Scope';
import type { VerificationMethod } from '@/domain/enumerations/VerificationMethod';
import { Resources } from '@/domain/enumerations/Resources';
import { reCaptchaHeader } from './reCaptchaHeader';

/**
 * Shared by the test login and the phone login, so callers can handle both results alike.
 */
type SignIn = { userId: string; token: string };

export class AuthResource {
  constructor(readonly agent: HttpAgent) {}

  requestPasswordReset = async (body: { email: string }): Promise<void> =>
    nothingOf(this.agent.post('auth/email/reset/request', body));

  /** The token is the code sent by e-mail. */
  verifyPasswordReset = async (body: { token: string; password: string }): Promise<void> =>
    nothingOf(this.agent.post('auth/email/reset/verify', body));

  /**
   * Goes to a path under auth2, while the other written-out paths here start with auth.
   */
  emailLogin = async (body: { email: string; password: string; scope: Scope }): Promise<unknown> =>
    bodyOf(this.agent.post('auth2/email/login', body));

  testCredentialsLogin = async (body: {
    username: string;
    password: string;
    organizationId: string;
  }): Promise<SignIn> => bodyOf(this.agent.post('auth/rider/test/login', body));

  /** Sends the rider a code. Only a first request proves that a human asks. */
  phoneLoginRequest = async (
    body: { phoneNumber: string; organizationId: string; verificationMethod?: VerificationMethod },
    reCaptchaToken?: string,
  ): Promise<void> =>
    nothingOf(this.agent.post('auth/rider/phone/request', body, reCaptchaHeader(reCaptchaToken)));

  phoneLoginVerify = async (body: {
    phoneNumber: string;
    code: string;
    organizationId: string;
  }): Promise<SignIn> => bodyOf(this.agent.post('auth/rider/phone/verify', body));

  /**
   * Either id may be left out, but the type always asks for a scope.
   */
  buildOrganizationToken = async (body: {
    userId?: string;
    organizationId?: string;
    scope: Scope;
  }): Promise<{ token: string }> => bodyOf(this.agent.post('auth/token', body));

  getMetadata = async (): Promise<unknown> =>
    bodyOf(this.agent.get(Resources.AuthenticationMetadata));

  buildOrganizationTokenFromPhonePin = async (body: object): Promise<unknown> =>
    bodyOf(this.agent.post('auth/rider/phonePin', body));
}
