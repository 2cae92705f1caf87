/*
 * Defines the view and write permission sets for journeys.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const JourneyPermissionSet = {
  View: 'journey_view',
  Write: 'journey_write',
} as const;
export type JourneyPermissionSet = (typeof JourneyPermissionSet)[keyof typeof JourneyPermissionSet];

/**
 * Each set grants one permission. Write has no GET_ANY_JOURNEY, so 'journey_write' on its own does
 * not give read access through this grouping; pair it with 'journey_view'.
 */
export const journeyPermissionSetGrouping: PermissionSetGrouping<JourneyPermissionSet> = {
  key: PermissionSetGroupingKey.Journey,
  active: lookupTable({
    [JourneyPermissionSet.View]: [PermissionType.GET_ANY_JOURNEY],
    [JourneyPermissionSet.Write]: [PermissionType.WRITE_ANY_JOURNEY],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
