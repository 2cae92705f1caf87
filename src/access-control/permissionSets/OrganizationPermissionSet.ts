/*
 * Defines the permission sets for the holder's own organization, its configuration, its custom
 * schemas and its billing account status.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';

export const OrganizationPermissionSet = {
  ViewOwn: 'organization_view_own',
  EditOwn: 'organization_edit_own',
  ViewConfiguration: 'organization_view_configuration',
  ViewCustomSchemas: 'organization_view_custom_schemas',
  WriteCustomSchemas: 'organization_write_custom_schemas',
  ViewBillingAccountStatus: 'organization_view_billing_account_status',
} as const;
export type OrganizationPermissionSet =
  (typeof OrganizationPermissionSet)[keyof typeof OrganizationPermissionSet];

/**
 * ViewOwn and ViewCustomSchemas are also spread into the driver set, so a permission added to
 * either one is granted to drivers too. EditOwn can patch the configuration but does not include
 * GET_OWN_ORGANIZATION_CONFIGURATION, which comes from ViewConfiguration. It also carries the
 * photo and file upload permissions. Billing status is split off so that it can be granted without
 * showing the configuration.
 */
export const organizationPermissionSetGrouping: PermissionSetGrouping<OrganizationPermissionSet> = {
  key: PermissionSetGroupingKey.Organization,
  active: lookupTable({
    [OrganizationPermissionSet.ViewOwn]: [
      PermissionType.GET_OWN_ORGANIZATION,
      PermissionType.GET_OWN_NYLAS_ORGANIZATION_GRANT,
    ],
    [OrganizationPermissionSet.EditOwn]: [
      PermissionType.PATCH_OWN_ORGANIZATION,
      PermissionType.PATCH_OWN_ORGANIZATION_CONFIGURATION,
      PermissionType.PATCH_OWN_ORGANIZATION_NOTIFICATION_PROVIDERS,
      PermissionType.POST_UPLOAD_PHOTO,
      PermissionType.POST_ANY_FILE,
    ],
    [OrganizationPermissionSet.ViewConfiguration]: [
      PermissionType.GET_OWN_ORGANIZATION_CONFIGURATION,
    ],
    [OrganizationPermissionSet.ViewCustomSchemas]: [PermissionType.GET_NATIVE_OBJECT_EXTENSIONS],
    [OrganizationPermissionSet.WriteCustomSchemas]: [PermissionType.WRITE_ANY_CUSTOM_FIELD],
    [OrganizationPermissionSet.ViewBillingAccountStatus]: [
      PermissionType.GET_OWN_BILLING_ACCOUNT_ALERT_STATUS,
    ],
  }),
  deprecated: [],
  unAssignablePermissionSets: [],
};
