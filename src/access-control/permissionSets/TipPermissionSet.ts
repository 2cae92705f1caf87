/*
 * Provides the only permission set for tips, which allows viewing them.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const TipPermissionSet = {
  View: 'tip_view',
} as const;
/**
 * With a single id, this is the literal type `'tip_view'`.
 */
export type TipPermissionSet = (typeof TipPermissionSet)[keyof typeof TipPermissionSet];

/**
 * The grouping has no set for changing tips; one would start with a new id in the constant.
 */
export const tipPermissionSetGrouping: PermissionSetGrouping<TipPermissionSet> = {
  key: PermissionSetGroupingKey.Tip,
  active: lookupTable({
    [TipPermissionSet.View]: [PermissionType.GET_ANY_TIP],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
