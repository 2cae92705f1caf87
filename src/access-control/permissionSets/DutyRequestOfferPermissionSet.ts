/*
 * Defines the view set for duty request offers, backed by one read permission.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const DutyRequestOfferPermissionSet = {
  View: 'duty_request_offer_view',
} as const;
export type DutyRequestOfferPermissionSet =
  (typeof DutyRequestOfferPermissionSet)[keyof typeof DutyRequestOfferPermissionSet];

/**
 * Being able to view duties does not include this: the duty grouping's View has no
 * GET_ANY_DUTY_REQUEST_OFFER, so access to offers is granted separately through
 * 'duty_request_offer_view'.
 */
export const dutyRequestOfferPermissionSetGrouping: PermissionSetGrouping<DutyRequestOfferPermissionSet> =
  {
    key: PermissionSetGroupingKey.DutyRequestOffer,
    active: lookupTable({
      [DutyRequestOfferPermissionSet.View]: [PermissionType.GET_ANY_DUTY_REQUEST_OFFER],
    }),
    deprecated: [],
    unAssignablePermissionSets: [],
  };
