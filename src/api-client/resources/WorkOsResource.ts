/*
 * Runs single sign-on as a sequence of posts: `auth` yields an address to visit, and the code that
 * comes back is handed to a callback call. Riders and administrators have separate callbacks.
 */
import { bodyOf } from '@/api-client/agent/answers';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';

/** Single sign-on. */
export class WorkOsResource {
  constructor(readonly agent: HttpAgent) {}

  /** Where the rider proves who they are; from there a code comes back to `redirectURI`. */
  auth = async (body: {
    domain: string;
    redirectURI: string;
    state: string;
  }): Promise<{ authorizationUrl?: string }> =>
    bodyOf(this.agent.post('identity/workos/auth', body));

  /**
   * Trades the code for the rider's user id and token; the organization has to be named along with
   * it.
   */
  callbackRider = async (body: {
    code: string;
    organizationId: string;
  }): Promise<{ userId: string; token: string }> =>
    bodyOf(this.agent.post('identity/workos/callback/rider', body));

  callbackAdmin = async (body: object): Promise<unknown> =>
    bodyOf(this.agent.post('identity/workos/callback/admin', body));

  generateAdminPortalUrl = async (body: object): Promise<unknown> =>
    bodyOf(this.agent.post('identity/workos/generateAdminPortalUrl', body));
}
