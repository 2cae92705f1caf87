/*
 * Splits access to promos into four sets, each with its own id, and packs them into the grouping
 * that the shared tables are built from.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const PromoPermissionSet = {
  View: 'promo_view',
  Write: 'promo_write',
  Export: 'promo_export',
  ApplyToUser: 'promo_apply_to_user',
} as const;
/**
 * Union of the four id strings, which `PermissionSetGrouping` uses to type the keys of `active`
 * and the elements of both id lists.
 */
export type PromoPermissionSet = (typeof PromoPermissionSet)[keyof typeof PromoPermissionSet];

/**
 * The sets do not build on each other. `promo_write` holds only `WRITE_ANY_PROMO`, so reading
 * promos has to come from `promo_view`.
 */
export const promoPermissionSetGrouping: PermissionSetGrouping<PromoPermissionSet> = {
  key: PermissionSetGroupingKey.Promo,
  active: lookupTable({
    [PromoPermissionSet.View]: [
      PermissionType.GET_ANY_PROMO,
      PermissionType.LIST_ANY_PROMO,
      PermissionType.GET_ANY_PROMO_ALLOCATION,
      PermissionType.POST_ANY_PROMO_ALLOCATION,
    ],
    [PromoPermissionSet.Write]: [PermissionType.WRITE_ANY_PROMO],
    [PromoPermissionSet.Export]: [PermissionType.EXPORT_ANY_PROMO_ALLOCATION],
    [PromoPermissionSet.ApplyToUser]: [PermissionType.POST_ANY_PROMO_ALLOCATION],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
