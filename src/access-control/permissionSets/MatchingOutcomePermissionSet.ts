/*
 * Defines the view set for matching outcomes, backed by one permission.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const MatchingOutcomePermissionSet = {
  View: 'matching_outcome_view',
} as const;
export type MatchingOutcomePermissionSet =
  (typeof MatchingOutcomePermissionSet)[keyof typeof MatchingOutcomePermissionSet];

/**
 * Only listing is granted. The permission name ends in a plural, LIST_ANY_MATCHING_OUTCOMES,
 * unlike the singular form used by neighbours such as LIST_ANY_EVENT, so match it exactly when
 * searching.
 */
export const matchingOutcomePermissionSetGrouping: PermissionSetGrouping<MatchingOutcomePermissionSet> =
  {
    key: PermissionSetGroupingKey.MatchingOutcome,
    active: lookupTable({
      [MatchingOutcomePermissionSet.View]: [PermissionType.LIST_ANY_MATCHING_OUTCOMES],
    }),
    deprecated: [],
    unAssignablePermissionSets: [],
  };
