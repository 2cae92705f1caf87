/**
 * Names the roles that are neither in AdminRole nor in SuperAdminRole; the values are keys of
 * PermissionMap.
 */
export const VirtualRole = {
  Rider: 'rider',
  Driver: 'driver',
  UserOnlyToken: 'userOnlyToken',
} as const;
/**
 * The union 'rider' | 'driver' | 'userOnlyToken', taken from the object so that the two can't
 * drift apart.
 */
export type VirtualRole = (typeof VirtualRole)[keyof typeof VirtualRole];
