/*
 * Defines the view, write and export permission sets for payment method types.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const PaymentMethodTypePermissionSet = {
  View: 'payment_method_type_view',
  Write: 'payment_method_type_write',
  Export: 'payment_method_type_export',
} as const;
export type PaymentMethodTypePermissionSet =
  (typeof PaymentMethodTypePermissionSet)[keyof typeof PaymentMethodTypePermissionSet];

/**
 * View is spread into the driver set, so anything added to it reaches drivers as well. Write also
 * manages payment providers and holds GET_GLOBAL_STRIPE_CONFIG; that read permission sits here
 * rather than in View, which keeps it away from drivers and other view-only holders.
 */
export const paymentMethodTypePermissionSetGrouping: PermissionSetGrouping<PaymentMethodTypePermissionSet> =
  {
    key: PermissionSetGroupingKey.PaymentMethodType,
    active: lookupTable({
      [PaymentMethodTypePermissionSet.View]: [PermissionType.GET_ANY_PAYMENT_METHOD_TYPE],
      [PaymentMethodTypePermissionSet.Write]: [
        PermissionType.WRITE_ANY_PAYMENT_METHOD_TYPE,
        PermissionType.POST_ANY_PAYMENT_PROVIDER,
        PermissionType.PATCH_ANY_PAYMENT_PROVIDER,
        PermissionType.GET_GLOBAL_STRIPE_CONFIG,
      ],
      [PaymentMethodTypePermissionSet.Export]: [PermissionType.EXPORT_ANY_PAYMENT_METHOD_TYPE],
    }),
    deprecated: [],
    unAssignablePermissionSets: [],
  };
