/*
 * Defines the permission sets for groups, their memberships and their conditions. Membership
 * access comes in two scopes, one for any membership and one limited to the holder's own, and each
 * scope has separate view and write sets.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const GroupPermissionSet = {
  View: 'group_view',
  Write: 'group_write',
  ViewMembership: 'group_view_membership',
  WriteMembership: 'group_write_membership',
  ViewOwnMembership: 'group_view_own_membership',
  WriteOwnMembership: 'group_write_own_membership',
  ViewCondition: 'group_view_condition',
  WriteCondition: 'group_write_condition',
  ImportMembership: 'group_import_membership',
  ExportMembership: 'group_export_membership',
} as const;
export type GroupPermissionSet = (typeof GroupPermissionSet)[keyof typeof GroupPermissionSet];

/**
 * The broader membership sets repeat the own-scope permissions, because ANY and OWN are separate
 * values and one does not stand in for the other in these lists. ViewMembership, for instance,
 * holds GET_ANY_GROUP_MEMBERSHIP plus the same two OWN permissions that make up ViewOwnMembership.
 * A permission added to an own-scope set must be added to the broader set by hand to keep that
 * overlap. Group Write and WriteCondition include their DELETE permissions, so there is no
 * separate delete set.
 */
export const groupPermissionSetGrouping: PermissionSetGrouping<GroupPermissionSet> = {
  key: PermissionSetGroupingKey.Group,
  active: lookupTable({
    [GroupPermissionSet.View]: [PermissionType.LIST_ANY_GROUP, PermissionType.GET_ANY_GROUP],
    [GroupPermissionSet.Write]: [PermissionType.WRITE_ANY_GROUP, PermissionType.DELETE_ANY_GROUP],
    [GroupPermissionSet.ViewMembership]: [
      PermissionType.GET_ANY_GROUP_MEMBERSHIP,
      PermissionType.GET_OWN_GROUP_MEMBERSHIP,
      PermissionType.LIST_OWN_GROUP_MEMBERSHIP,
    ],
    [GroupPermissionSet.WriteMembership]: [
      PermissionType.POST_ANY_GROUP_MEMBERSHIP,
      PermissionType.POST_ANY_GROUP_MEMBERSHIP,
      PermissionType.PATCH_ANY_GROUP_MEMBERSHIP,
      PermissionType.POST_OWN_GROUP_MEMBERSHIP,
      PermissionType.PATCH_OWN_GROUP_MEMBERSHIP,
      PermissionType.DELETE_OWN_GROUP_MEMBERSHIP,
    ],
    [GroupPermissionSet.ViewOwnMembership]: [
      PermissionType.GET_OWN_GROUP_MEMBERSHIP,
      PermissionType.LIST_OWN_GROUP_MEMBERSHIP,
    ],
    [GroupPermissionSet.WriteOwnMembership]: [
      PermissionType.POST_OWN_GROUP_MEMBERSHIP,
      PermissionType.PATCH_OWN_GROUP_MEMBERSHIP,
      PermissionType.DELETE_OWN_GROUP_MEMBERSHIP,
    ],
    [GroupPermissionSet.ViewCondition]: [PermissionType.GET_ANY_GROUP_CONDITION],
    [GroupPermissionSet.WriteCondition]: [
      PermissionType.WRITE_ANY_GROUP_CONDITION,
      PermissionType.DELETE_ANY_GROUP_CONDITION,
    ],
    [GroupPermissionSet.ImportMembership]: [PermissionType.IMPORT_ANY_GROUP_MEMBERSHIP],
    [GroupPermissionSet.ExportMembership]: [PermissionType.EXPORT_ANY_GROUP_MEMBERSHIP],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
