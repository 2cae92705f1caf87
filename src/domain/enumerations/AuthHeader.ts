/**
 * Names the header that carries the organization's id.
 */
export const AuthHeader = {
  OrganizationId: 'organization-id',
} as const;
export type AuthHeader = (typeof AuthHeader)[keyof typeof AuthHeader];
