/*
 * Controls access to the agreements between users and fleets through sets for viewing, creating
 * and two kinds of deletion.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const UserFleetAgreementPermissionSet = {
  View: 'user_fleet_agreement_view',
  New: 'user_fleet_agreement_new',
  Delete: 'user_fleet_agreement_delete',
  DeleteAll: 'user_fleet_agreement_delete_all',
} as const;
/**
 * Ties the grouping's keys to the four ids.
 */
export type UserFleetAgreementPermissionSet =
  (typeof UserFleetAgreementPermissionSet)[keyof typeof UserFleetAgreementPermissionSet];

/**
 * `New` pairs creating an agreement with sending it, so neither is granted alone from here.
 * `Delete` and `DeleteAll` map to two different permissions, and the wider sounding one does not
 * contain the other: a role with only `DeleteAll` lacks `DELETE_ANY_USER_FLEET_AGREEMENT`.
 */
export const userFleetAgreementPermissionSetGrouping: PermissionSetGrouping<UserFleetAgreementPermissionSet> =
  {
    key: PermissionSetGroupingKey.UserFleetAgreement,
    active: lookupTable({
      [UserFleetAgreementPermissionSet.View]: [PermissionType.GET_ANY_USER_FLEET_AGREEMENT],
      [UserFleetAgreementPermissionSet.New]: [
        PermissionType.POST_ANY_USER_FLEET_AGREEMENT,
        PermissionType.POST_ANY_USER_FLEET_AGREEMENT_SEND,
      ],
      [UserFleetAgreementPermissionSet.Delete]: [PermissionType.DELETE_ANY_USER_FLEET_AGREEMENT],
      [UserFleetAgreementPermissionSet.DeleteAll]: [PermissionType.DELETE_ALL_USER_FLEET_AGREEMENT],
    }),
    deprecated: [],
    unAssignablePermissionSets: [],
  };
