/*
 * Defines the view and refund permission sets for charges and the permissions behind each.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const ChargePermissionSet = {
  View: 'charge_view',
  Refund: 'charge_refund',
} as const;
export type ChargePermissionSet = (typeof ChargePermissionSet)[keyof typeof ChargePermissionSet];

/**
 * Refund grants POST_ANY_CHARGE_REFUND alone. Listing and fetching charges come from View, so
 * holding just 'charge_refund' gives neither through this grouping.
 */
export const chargePermissionSetGrouping: PermissionSetGrouping<ChargePermissionSet> = {
  key: PermissionSetGroupingKey.Charge,
  active: lookupTable({
    [ChargePermissionSet.View]: [PermissionType.LIST_ANY_CHARGE, PermissionType.GET_ANY_CHARGE],
    [ChargePermissionSet.Refund]: [PermissionType.POST_ANY_CHARGE_REFUND],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
