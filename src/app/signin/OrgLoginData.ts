/** One login, kept so that the rider can return to the organisation without a new code. */
export interface OrgLoginData {
  organizationId: string;
  /** Whole Unix seconds; without it the token never expires. */
  expires?: number;
  userOrgToken: string;
}
