import type { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

/** The permission sets of one area of the platform. A set is the unit in which access is granted. */
export type PermissionSetGrouping<SetId extends string = string> = {
  key: PermissionSetGroupingKey;
  /** What each set grants. Order and repeats are part of the data. */
  active: Readonly<Record<SetId, readonly PermissionType[]>>;
  deprecated: readonly SetId[];
  /** Nobody is given these sets one by one. Roles may still contain them. */
  unAssignablePermissionSets: readonly SetId[];
};
