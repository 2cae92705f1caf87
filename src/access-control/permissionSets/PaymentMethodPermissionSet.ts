/*
 * Defines the permission sets for payment methods and wallets, separating reading, deleting and
 * exporting from the two ways of collecting a payment method.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const PaymentMethodPermissionSet = {
  View: 'payment_method_view',
  Delete: 'payment_method_delete',
  Export: 'payment_method_export',
  CollectDirectly: 'payment_method_collect_directly',
  InitiatePhoneCollection: 'payment_method_initiate_phone_collection',
} as const;
export type PaymentMethodPermissionSet =
  (typeof PaymentMethodPermissionSet)[keyof typeof PaymentMethodPermissionSet];

/**
 * View and Export both pair payment methods with wallet transactions. CollectDirectly goes further
 * than adding a method: it also creates and imports wallets and writes or deletes auto top-ups, so
 * Delete is not needed to remove an auto top-up, only to remove a payment method.
 * InitiatePhoneCollection includes both POST and GET for collection calls, letting its holder
 * start a call and read it back without View.
 */
export const paymentMethodPermissionSetGrouping: PermissionSetGrouping<PaymentMethodPermissionSet> =
  {
    key: PermissionSetGroupingKey.PaymentMethod,
    active: lookupTable({
      [PaymentMethodPermissionSet.View]: [
        PermissionType.GET_ANY_PAYMENT_METHOD,
        PermissionType.LIST_ANY_WALLET_TRANSACTION,
      ],
      [PaymentMethodPermissionSet.Delete]: [PermissionType.DELETE_ANY_PAYMENT_METHOD],
      [PaymentMethodPermissionSet.CollectDirectly]: [
        PermissionType.POST_ANY_VEMMO_PAYMENT_METHOD,
        PermissionType.POST_ANY_STRIPE_SESSION,
        PermissionType.POST_ANY_STRIPE_SETUP_INTENT,
        PermissionType.POST_ANY_WALLET,
        PermissionType.WRITE_ANY_WALLET_AUTO_TOP_UP,
        PermissionType.DELETE_ANY_WALLET_AUTO_TOP_UP,
        PermissionType.IMPORT_ANY_WALLET,
      ],
      [PaymentMethodPermissionSet.InitiatePhoneCollection]: [
        PermissionType.GET_ANY_PAY_COLLECTION_CALL,
        PermissionType.POST_ANY_PAY_COLLECTION_CALL,
      ],
      [PaymentMethodPermissionSet.Export]: [
        PermissionType.EXPORT_ANY_PAYMENT_METHOD,
        PermissionType.EXPORT_ANY_WALLET_TRANSACTION,
      ],
    }),
    deprecated: [],
    unAssignablePermissionSets: [],
  };
