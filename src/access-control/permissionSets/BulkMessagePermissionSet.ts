import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const BulkMessagePermissionSet = {
  View: 'bulk_message_view',
  Write: 'bulk_message_write',
} as const;
export type BulkMessagePermissionSet =
  (typeof BulkMessagePermissionSet)[keyof typeof BulkMessagePermissionSet];

export const bulkMessagePermissionSetGrouping: PermissionSetGrouping<BulkMessagePermissionSet> = {
  key: PermissionSetGroupingKey.BulkMessage,
  active: lookupTable({
    [BulkMessagePermissionSet.View]: [
      PermissionType.GET_ANY_BULK_NOTIFICATION,
      PermissionType.GET_ANY_BULK_NOTIFICATION_ANALYTICS,
    ],
    [BulkMessagePermissionSet.Write]: [PermissionType.WRITE_ANY_BULK_NOTIFICATION],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
