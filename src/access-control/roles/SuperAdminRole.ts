/**
 * Names the super admin roles; the string values are the keys under which RBACPermissionMap and
 * PermissionMap hold them.
 */
export const SuperAdminRole = {
  Root: 'rootSuperAdmin',
  SiteReliabilityEngineer: 'siteReliabilityEngineer',
  EngineeringLead: 'engineeringLead',
  PartnerSuccess: 'partnerSuccess',
  Default: 'defaultSuperAdmin',
  Testing: 'testingSuperAdmin',
} as const;
/**
 * The union of the six values above, not of their keys: 'rootSuperAdmin' fits, 'Root' doesn't. A
 * new member makes RBACPermissionMap fail to compile until it has an entry there.
 */
export type SuperAdminRole = (typeof SuperAdminRole)[keyof typeof SuperAdminRole];
