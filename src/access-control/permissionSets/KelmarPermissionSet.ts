/*
 * Defines the single set that opens the admin portal.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const KelmarPermissionSet = {
  UsePortal: 'kelmar_use_portal',
} as const;
export type KelmarPermissionSet = (typeof KelmarPermissionSet)[keyof typeof KelmarPermissionSet];

/**
 * UsePortal grants entry only. What a holder can read or change once inside depends on other sets,
 * since CAN_USE_ADMIN_PORTAL is the sole permission listed.
 */
export const kelmarPermissionSetGrouping: PermissionSetGrouping<KelmarPermissionSet> = {
  key: PermissionSetGroupingKey.Kelmar,
  active: lookupTable({
    [KelmarPermissionSet.UsePortal]: [PermissionType.CAN_USE_ADMIN_PORTAL],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
