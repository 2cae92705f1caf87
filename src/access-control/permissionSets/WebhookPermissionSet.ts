/*
 * Maps two webhook permission sets to the permissions they contain and packages them as one
 * grouping. Deletion sits in Write, and neither set includes the other's permissions.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const WebhookPermissionSet = {
  View: 'webhook_view',
  Write: 'webhook_write',
} as const;
/**
 * Shares its name with the object above; as const there keeps this union at two literals instead
 * of widening to string.
 */
export type WebhookPermissionSet = (typeof WebhookPermissionSet)[keyof typeof WebhookPermissionSet];

export const webhookPermissionSetGrouping: PermissionSetGrouping<WebhookPermissionSet> = {
  key: PermissionSetGroupingKey.Webhook,
  active: lookupTable({
    [WebhookPermissionSet.View]: [PermissionType.GET_ANY_WEBHOOK],
    [WebhookPermissionSet.Write]: [
      PermissionType.WRITE_ANY_WEBHOOK,
      PermissionType.DELETE_ANY_WEBHOOK,
    ],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
