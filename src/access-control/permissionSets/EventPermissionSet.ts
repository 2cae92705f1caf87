/*
 * Defines the view set for events and the permissions it grants.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const EventPermissionSet = {
  View: 'event_view',
} as const;
export type EventPermissionSet = (typeof EventPermissionSet)[keyof typeof EventPermissionSet];

/**
 * Fetching one event and listing events are distinct permissions, so both are named here; dropping
 * either would leave View covering just half of the reading.
 */
export const eventPermissionSetGrouping: PermissionSetGrouping<EventPermissionSet> = {
  key: PermissionSetGroupingKey.Event,
  active: lookupTable({
    [EventPermissionSet.View]: [PermissionType.GET_ANY_EVENT, PermissionType.LIST_ANY_EVENT],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
