/*
 * Calls the platform for the signed-in user, with paths that start from `ME` and so carry no user
 * id. Reads and patches return the body of the answer through `bodyOf`, while calls that promise
 * `void` go through `nothingOf`. Changing a phone number takes two calls, first the request for a
 * code and then its verification.
 */
import { bodyOf, nothingOf } from '@/api-client/agent/answers';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { pathSegment } from '@/api-client/agent/pathSegment';
import { Resources } from '@/domain/enumerations/Resources';
import type { VerificationMethod } from '@/domain/enumerations/VerificationMethod';
import type { Rider } from '@/domain/records/Rider';
import { reCaptchaHeader } from './reCaptchaHeader';

/**
 * Shared start of the paths below; a change here moves every call of the class.
 */
const ME = `${Resources.Users}/me`;

/** The signed-in user's own records: the platform knows who it is by the token. */
export class UserResource {
  constructor(readonly agent: HttpAgent) {}

  getIntercomHash = async (): Promise<unknown> => bodyOf(this.agent.get(`${ME}/intercomHash`));

  getSupportProviderHash = async (): Promise<unknown> =>
    bodyOf(this.agent.get(`${ME}/supportProviderHash`));

  getMePermissions = async (): Promise<{ permissions: string[] }> =>
    bodyOf(this.agent.get(`${ME}/permissions`));

  getMeDriver = async (): Promise<unknown> => bodyOf(this.agent.get(`${ME}/driver`));

  patchMeDriver = async (body: object): Promise<unknown> =>
    bodyOf(this.agent.patch(`${ME}/driver`, body));

  getMeAdmin = async (): Promise<unknown> => bodyOf(this.agent.get(`${ME}/admin`));

  patchMeAdmin = async (body: object): Promise<unknown> =>
    bodyOf(this.agent.patch(`${ME}/admin`, body));

  getMeRider = async (): Promise<Rider> => bodyOf(this.agent.get(`${ME}/rider`));

  /**
   * Takes a partial rider, so callers can pass just the fields to change, and answers with a
   * `Rider`.
   */
  patchMeRider = async (body: Partial<Rider>): Promise<Rider> =>
    bodyOf(this.agent.patch(`${ME}/rider`, body));

  deleteMeRider = async (): Promise<void> => nothingOf(this.agent.delete(`${ME}/rider`));

  joinRiderGroup = async (body: object): Promise<unknown> =>
    bodyOf(this.agent.post(`${ME}/rider/group`, body));

  /**
   * Names no group and returns the answer's body, unlike `leaveRiderGroupById`, which returns
   * nothing.
   */
  leaveRiderGroup = async (): Promise<unknown> => bodyOf(this.agent.delete(`${ME}/rider/group`));

  /** By the group's id, not the membership's. */
  leaveRiderGroupById = async (groupId: string): Promise<void> =>
    nothingOf(this.agent.delete(`${ME}/rider/group/${pathSegment(groupId)}`));

  /**
   * The token travels as a header, not in the body; if it is missing or empty, `reCaptchaHeader`
   * gives `{}` and no such header is added.
   */
  postUserMePhoneRequest = async (
    body: { phoneNumber: string; verificationMethod: VerificationMethod },
    reCaptchaToken?: string,
  ): Promise<void> =>
    nothingOf(this.agent.post(`${ME}/phone/request`, body, reCaptchaHeader(reCaptchaToken)));

  /**
   * Second step, after `postUserMePhoneRequest`: it sends just the code, without repeating the
   * phone number.
   */
  postUserMePhoneVerify = async (body: { code: string }): Promise<void> =>
    nothingOf(this.agent.post(`${ME}/phone/verify`, body));
}
