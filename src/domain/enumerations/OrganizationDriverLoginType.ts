/**
 * What an organization's drivers log in with; the third value joins the other two.
 */
export const OrganizationDriverLoginType = {
  Email: 'email',
  Username: 'username',
  EmailAndUsername: 'emailAndUsername',
} as const;
export type OrganizationDriverLoginType =
  (typeof OrganizationDriverLoginType)[keyof typeof OrganizationDriverLoginType];
