/*
 * Divides access to duties into sets for reading, managing, completing slots, seeing vehicle
 * locations and talking with drivers, so that each ability can be granted on its own.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const DutyPermissionSet = {
  View: 'duty_view',
  Manage: 'duty_manage',
  CompleteSlot: 'duty_complete_slot',
  ViewVehicleLocation: 'duty_view_vehicle_location',
  StartDriverConversation: 'duty_start_driver_conversation',
  ViewDriverConversation: 'duty_view_driver_conversation',
} as const;
export type DutyPermissionSet = (typeof DutyPermissionSet)[keyof typeof DutyPermissionSet];

/**
 * View reaches beyond duties to slots, route assignments and driver breaks, and Manage likewise
 * changes route assignments, cancels breaks and triggers optimization. Manage contains no GET or
 * LIST permission, so it depends on View for reading. Vehicle location is kept out of View: a
 * holder of 'duty_view' gets GET_ANY_DUTY but not GET_ANY_VL. Starting a driver conversation
 * grants a dispatcher access token permission, while reading one needs GET_ANY_DUTY_CONVERSATION
 * from the other set.
 */
export const dutyPermissionSetGrouping: PermissionSetGrouping<DutyPermissionSet> = {
  key: PermissionSetGroupingKey.Duty,
  active: lookupTable({
    [DutyPermissionSet.View]: [
      PermissionType.GET_ANY_DUTY,
      PermissionType.LIST_ANY_DUTY,
      PermissionType.LIST_ANY_SLOT,
      PermissionType.GET_ANY_SLOT,
      PermissionType.LIST_ANY_ROUTE_ASSIGNMENT,
      PermissionType.LIST_ANY_ROUTE_ASSIGNMENT_STATE,
      PermissionType.GET_ANY_DRIVER_BREAK,
    ],
    [DutyPermissionSet.Manage]: [
      PermissionType.POST_ANY_DUTY,
      PermissionType.PATCH_ANY_DUTY,
      PermissionType.CANCEL_ANY_DUTY,
      PermissionType.IMPORT_ANY_DUTY,
      PermissionType.POST_ANY_MULTIPLE_DUTIES,
      PermissionType.DELETE_ANY_DUTY,
      PermissionType.DELETE_ANY_MULTIPLE_DUTIES,
      PermissionType.POST_ANY_ROUTE_ASSIGNMENT,
      PermissionType.DELETE_ANY_ROUTE_ASSIGNMENT,
      PermissionType.CANCEL_ANY_DRIVER_BREAK,
      PermissionType.POST_ANY_TRIGGERED_OPTIMIZATION,
    ],
    [DutyPermissionSet.ViewVehicleLocation]: [
      PermissionType.GET_ANY_VL,
      PermissionType.GET_ANY_LAST_DUTY_VL,
    ],
    [DutyPermissionSet.CompleteSlot]: [PermissionType.COMPLETE_ANY_SLOT],
    [DutyPermissionSet.StartDriverConversation]: [
      PermissionType.POST_DISPATCHER_COMMS_ACCESS_TOKEN,
    ],
    [DutyPermissionSet.ViewDriverConversation]: [PermissionType.GET_ANY_DUTY_CONVERSATION],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
