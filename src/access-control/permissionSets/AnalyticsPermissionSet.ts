import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const AnalyticsPermissionSet = {
  Access: 'analytics_analytics',
} as const;
export type AnalyticsPermissionSet =
  (typeof AnalyticsPermissionSet)[keyof typeof AnalyticsPermissionSet];

export const analyticsPermissionSetGrouping: PermissionSetGrouping<AnalyticsPermissionSet> = {
  key: PermissionSetGroupingKey.Analytics,
  active: lookupTable({
    [AnalyticsPermissionSet.Access]: [
      PermissionType.LIST_METRICS,
      PermissionType.LIST_ANY_SERVICE,
      PermissionType.LIST_ANY_FLEET,
      PermissionType.RECEIVE_DAILY_REPORTS,
      PermissionType.RECEIVE_WEEKLY_REPORTS,
      PermissionType.POST_METABASE_STATIC_EMBED,
    ],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
