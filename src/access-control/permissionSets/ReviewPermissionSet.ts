/*
 * Offers reading and posting reviews as two separate sets and exposes them as one grouping.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const ReviewPermissionSet = {
  View: 'review_view',
  New: 'review_new',
} as const;
/**
 * Resolves to `'review_view' | 'review_new'`.
 */
export type ReviewPermissionSet = (typeof ReviewPermissionSet)[keyof typeof ReviewPermissionSet];

/**
 * Neither set includes the other: `review_new` allows posting but does not carry `GET_ANY_REVIEW`.
 */
export const reviewPermissionSetGrouping: PermissionSetGrouping<ReviewPermissionSet> = {
  key: PermissionSetGroupingKey.Review,
  active: lookupTable({
    [ReviewPermissionSet.View]: [PermissionType.GET_ANY_REVIEW],
    [ReviewPermissionSet.New]: [PermissionType.POST_ANY_REVIEW],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
