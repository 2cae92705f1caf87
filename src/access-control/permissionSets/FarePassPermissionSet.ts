/*
 * Defines the permission sets for fare passes and their allocations, keeping changes to a pass
 * apart from changes to who or what it is allocated to.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const FarePassPermissionSet = {
  View: 'fare_pass_view',
  Write: 'fare_pass_write',
  NewAllocation: 'fare_pass_new_allocation',
  EditAllocation: 'fare_pass_edit_allocation',
  ImportAllocations: 'fare_pass_import_allocations',
  ExportAllocations: 'fare_pass_export_allocations',
} as const;
export type FarePassPermissionSet =
  (typeof FarePassPermissionSet)[keyof typeof FarePassPermissionSet];

/**
 * View reads both passes and allocations, but the writing side is split. Write grants
 * WRITE_ANY_FARE_PASS only; creating an allocation needs NewAllocation (POST) and changing an
 * existing one needs EditAllocation (PATCH). Bulk import does not come with NewAllocation either.
 */
export const farePassPermissionSetGrouping: PermissionSetGrouping<FarePassPermissionSet> = {
  key: PermissionSetGroupingKey.FarePass,
  active: lookupTable({
    [FarePassPermissionSet.View]: [
      PermissionType.GET_ANY_FARE_PASS,
      PermissionType.GET_ANY_FARE_PASS_ALLOCATION,
    ],
    [FarePassPermissionSet.Write]: [PermissionType.WRITE_ANY_FARE_PASS],
    [FarePassPermissionSet.NewAllocation]: [PermissionType.POST_ANY_FARE_PASS_ALLOCATION],
    [FarePassPermissionSet.EditAllocation]: [PermissionType.PATCH_ANY_FARE_PASS_ALLOCATION],
    [FarePassPermissionSet.ImportAllocations]: [PermissionType.IMPORT_ANY_FARE_PASS_ALLOCATION],
    [FarePassPermissionSet.ExportAllocations]: [PermissionType.EXPORT_ANY_FARE_PASS_ALLOCATION],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
