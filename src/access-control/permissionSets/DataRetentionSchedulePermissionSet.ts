/*
 * Declares read and write permission sets for data retention schedules and lists what each one
 * grants.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const DataRetentionSchedulePermissionSet = {
  View: 'data_retention_schedule_view',
  Write: 'data_retention_schedule_write',
} as const;
export type DataRetentionSchedulePermissionSet =
  (typeof DataRetentionSchedulePermissionSet)[keyof typeof DataRetentionSchedulePermissionSet];

/**
 * GET and LIST are separate permissions, so View has to name both to cover fetching one schedule
 * and listing them. Write holds neither, which means an editor who also reads schedules needs both
 * sets.
 */
export const dataRetentionSchedulePermissionSetGrouping: PermissionSetGrouping<DataRetentionSchedulePermissionSet> =
  {
    key: PermissionSetGroupingKey.DataRetentionSchedule,
    active: lookupTable({
      [DataRetentionSchedulePermissionSet.View]: [
        PermissionType.GET_ANY_DATA_RETENTION_SCHEDULE,
        PermissionType.LIST_ANY_DATA_RETENTION_SCHEDULE,
      ],
      [DataRetentionSchedulePermissionSet.Write]: [
        PermissionType.WRITE_ANY_DATA_RETENTION_SCHEDULE,
      ],
    }),
    deprecated: [],
    unAssignablePermissionSets: [],
  };
