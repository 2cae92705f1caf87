/*
 * Maps the workflow permission sets to the permissions they contain, under the workflow grouping
 * key.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const WorkflowPermissionSet = {
  View: 'workflow_view',
  Write: 'workflow_write',
  Delete: 'workflow_delete',
} as const;
/**
 * Built from the object's values, so a new entry there joins this union at once but carries no
 * permissions until it also gets a row in active.
 */
export type WorkflowPermissionSet =
  (typeof WorkflowPermissionSet)[keyof typeof WorkflowPermissionSet];

/**
 * Write does not contain GET_ANY_WORKFLOW; that permission comes from View.
 */
export const workflowPermissionSetGrouping: PermissionSetGrouping<WorkflowPermissionSet> = {
  key: PermissionSetGroupingKey.Workflow,
  active: lookupTable({
    [WorkflowPermissionSet.View]: [PermissionType.GET_ANY_WORKFLOW],
    [WorkflowPermissionSet.Write]: [PermissionType.WRITE_ANY_WORKFLOW],
    [WorkflowPermissionSet.Delete]: [PermissionType.GET_ANY_WORKFLOW_RUN],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
