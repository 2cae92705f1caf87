/*
 * Builds the one permission set that describes everything a driver may do. Part of its list is
 * copied from the active tables of the organization, user-own and payment-method-type groupings,
 * and the rest is named directly. The copying happens while this module loads, so those three
 * groupings must already be initialised by then; an import cycle back to this module could break
 * that. A permission added to one of the copied sets therefore reaches drivers without any edit
 * here.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import {
  OrganizationPermissionSet,
  organizationPermissionSetGrouping,
} from './OrganizationPermissionSet';
import {
  PaymentMethodTypePermissionSet,
  paymentMethodTypePermissionSetGrouping,
} from './PaymentMethodTypePermissionSet';
import type { PermissionSetGrouping } from './PermissionSetGrouping';
import { PermissionSetGroupingKey } from './PermissionSetGroupingKey';
import { UserOwnPermissionSet, userOwnPermissionSetGrouping } from './UserOwnPermissionSet';

/**
 * There is one all-in-one set rather than separate view and write sets, so a driver's access
 * cannot be narrowed by picking among identifiers in this grouping.
 */
export const DriverPermissionSet = {
  Driver: 'driver',
} as const;
export type DriverPermissionSet = (typeof DriverPermissionSet)[keyof typeof DriverPermissionSet];

/**
 * Only the named entries of the other groupings are spread in. For example, organization ViewOwn
 * contributes GET_OWN_ORGANIZATION and GET_OWN_NYLAS_ORGANIZATION_GRANT, while ViewConfiguration
 * is not spread, so GET_OWN_ORGANIZATION_CONFIGURATION does not arrive by that route. Driver stays
 * in the active table and is also listed in unAssignablePermissionSets; the two properties are
 * independent, so removing it from one leaves the other untouched.
 */
export const driverPermissionSetGrouping: PermissionSetGrouping<DriverPermissionSet> = {
  key: PermissionSetGroupingKey.Driver,
  active: lookupTable({
    [DriverPermissionSet.Driver]: [
      ...organizationPermissionSetGrouping.active[OrganizationPermissionSet.ViewOwn],
      ...organizationPermissionSetGrouping.active[OrganizationPermissionSet.ViewCustomSchemas],
      ...userOwnPermissionSetGrouping.active[UserOwnPermissionSet.User],
      ...userOwnPermissionSetGrouping.active[UserOwnPermissionSet.Driver],
      ...paymentMethodTypePermissionSetGrouping.active[PaymentMethodTypePermissionSet.View],
      PermissionType.POST_UPLOAD_PHOTO,
      PermissionType.CAN_USE_DRIVER_APP,
      PermissionType.WRITE_OWN_DUTY,
      PermissionType.GET_ANY_FLEET,
      PermissionType.GET_ANY_STOP,
      PermissionType.LIST_ANY_STOP,
      PermissionType.GET_ANY_SERVICE,
      PermissionType.LIST_ANY_SERVICE,
      PermissionType.GET_ESTIMATE_SERVICES,
      PermissionType.POST_DOPS_COMPLETE_SLOT,
      PermissionType.POST_DOPS_COMPLETE_DUTY,
      PermissionType.POST_DOPS_ARRIVE_AT_SLOTS,
      PermissionType.GET_OWN_SLOT,
      PermissionType.POST_OWN_DUTY_VL,
      PermissionType.GET_OWN_LAST_DUTY_VL,
      PermissionType.GET_OWN_DUTY,
      PermissionType.LIST_OWN_DUTY,
      PermissionType.GET_OWN_VEHICLE,
      PermissionType.WRITE_OWN_VEHICLE,
      PermissionType.GET_ANY_VEHICLE,
      PermissionType.LIST_ANY_VEHICLE,
      PermissionType.GET_OWN_DRIVER_BREAK,
      PermissionType.POST_DOPS_UPDATE_OFFER,
      PermissionType.GET_DOPS_FLAGDOWN_ESTIMATE,
      PermissionType.POST_DOPS_FLAGDOWN_REQUEST,
      PermissionType.GET_DOPS_FLAGDOWN_REQUEST,
      PermissionType.GET_DOPS_RIDER,
      PermissionType.POST_DOPS_VOIP_ACCESS_TOKEN,
      PermissionType.POST_DOPS_COMMS_ACCESS_TOKEN,
      PermissionType.POST_DOPS_DRIVER_RIDER_CALL_EVENT,
      PermissionType.LIST_DOPS_PAST_REQUESTS,
      PermissionType.GET_DOPS_EARNINGS_SUMMARY,
      PermissionType.LIST_ANY_SERVICE_FLEET,
      PermissionType.CAN_OPERATE_ORGANIZATION_VEHICLE,
      PermissionType.POST_OWN_REQUEST_CANCELLATION_AS_DRIVER,
      PermissionType.GET_OWN_REVIEW,
      PermissionType.POST_OWN_REVIEW,
      PermissionType.LIST_OWN_DEVICE,
      PermissionType.WRITE_OWN_DEVICE,
      PermissionType.DELETE_OWN_DEVICE,
      PermissionType.GET_AUTOCOMPLETE_SUGGESTIONS,
      PermissionType.GET_PLACE_DETAILS,
      PermissionType.GET_REVERSE_GEOCODE,
      PermissionType.PATCH_ANY_REQUEST_METADATA,
      PermissionType.GET_OWN_REQUEST_PAYMENT_OPTIONS,
      PermissionType.PATCH_OWN_REQUEST,
      PermissionType.GET_OWN_VEHICLE_INSPECTION,
      PermissionType.WRITE_OWN_VEHICLE_INSPECTION,
      PermissionType.GET_ANY_VEHICLE_TYPE,
      PermissionType.GET_ANY_VEHICLE_INSPECTION_TEMPLATE,
      PermissionType.GET_ANY_FILE,
    ],
  }),
  deprecated: [],
  unAssignablePermissionSets: [DriverPermissionSet.Driver],
};
