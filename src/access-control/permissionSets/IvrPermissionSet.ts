/*
 * Defines the set that gives access to IVR call metrics.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const IvrPermissionSet = {
  ViewMetrics: 'ivr_view_metrics',
} as const;
export type IvrPermissionSet = (typeof IvrPermissionSet)[keyof typeof IvrPermissionSet];

/**
 * Access here is limited to reading metrics: ViewMetrics resolves to GET_ANY_IVR_CALL_METRICS, and
 * no entry grants a change to any IVR setting.
 */
export const ivrPermissionSetGrouping: PermissionSetGrouping<IvrPermissionSet> = {
  key: PermissionSetGroupingKey.Ivr,
  active: lookupTable({
    [IvrPermissionSet.ViewMetrics]: [PermissionType.GET_ANY_IVR_CALL_METRICS],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
