/*
 * Maps the three cancellation-reason permission sets to the permissions they grant: the const
 * supplies the identifiers, the type derives their union, and the grouping ties each identifier to
 * a permission list.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const CancellationReasonPermissionSet = {
  View: 'cancellation_reason_view',
  Write: 'cancellation_reason_write',
  Delete: 'cancellation_reason_delete',
} as const;
export type CancellationReasonPermissionSet =
  (typeof CancellationReasonPermissionSet)[keyof typeof CancellationReasonPermissionSet];

/**
 * The entries don't overlap. Write carries only the POST permission, so a holder who must also
 * read or delete reasons needs View and Delete as well.
 */
export const cancellationReasonPermissionSetGrouping: PermissionSetGrouping<CancellationReasonPermissionSet> =
  {
    key: PermissionSetGroupingKey.CancellationReason,
    active: lookupTable({
      [CancellationReasonPermissionSet.View]: [PermissionType.GET_ANY_CANCELLATION_REASON],
      [CancellationReasonPermissionSet.Write]: [PermissionType.POST_ANY_CANCELLATION_REASON],
      [CancellationReasonPermissionSet.Delete]: [PermissionType.DELETE_ANY_CANCELLATION_REASON],
    }),
    deprecated: [],
    unAssignablePermissionSets: [],
  };
