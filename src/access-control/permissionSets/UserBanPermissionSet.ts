/*
 * Provides a set for viewing user bans and a set for writing them.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const UserBanPermissionSet = {
  View: 'user_ban_view',
  Write: 'user_ban_write',
} as const;
/**
 * Both ids come from the constant, whose `as const` keeps them from widening to `string`.
 */
export type UserBanPermissionSet = (typeof UserBanPermissionSet)[keyof typeof UserBanPermissionSet];

/**
 * Writing does not include viewing, and no set here is named for lifting a ban.
 */
export const userBanPermissionSetGrouping: PermissionSetGrouping<UserBanPermissionSet> = {
  key: PermissionSetGroupingKey.UserBan,
  active: lookupTable({
    [UserBanPermissionSet.View]: [PermissionType.GET_ANY_USER_BAN],
    [UserBanPermissionSet.Write]: [PermissionType.WRITE_ANY_USER_BAN],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
