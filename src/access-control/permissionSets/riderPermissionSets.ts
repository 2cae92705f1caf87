/*
 * Builds the single permission set that riders hold, plus a separate grouping for viewing and
 * writing rider onboarding flows. The rider list is composed when the module loads: nine sets are
 * spread in from five other groupings, then rider-specific permissions are appended. Those
 * groupings must therefore be fully initialized first, and an import cycle back to this module
 * could leave one of them unreadable at that moment. The last two exports expose the active tables
 * directly for callers that do not need the rest of a grouping.
 */
import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import { CasePermissionSet, casePermissionSetGrouping } from './caseManagementPermissionSets';
import { GroupPermissionSet, groupPermissionSetGrouping } from './GroupPermissionSet';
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
 * One entry is enough for the object and union pattern used by the other groupings, and it lets
 * the rider set be keyed like any other.
 */
export const RiderPermissionSet = {
  Rider: 'rider',
} as const;
export type RiderPermissionSet = (typeof RiderPermissionSet)[keyof typeof RiderPermissionSet];

/**
 * Spreading copies the permissions of each source set into one flat array, so an edit to a source
 * set changes what riders get without any edit here. For example, the case SubmitOwn set
 * contributes ten permissions and ViewOwn three, giving thirteen entries from the case grouping.
 * Spreading does not remove duplicates, so a permission listed directly as well as in a source set
 * would appear twice. Check the source sets before adding one, and before removing one, since
 * deleting a direct entry has no effect if a spread still supplies it. Rider is itself marked as
 * unassignable.
 */
export const riderPermissionSetGrouping: PermissionSetGrouping<RiderPermissionSet> = {
  key: PermissionSetGroupingKey.Rider,
  active: lookupTable({
    [RiderPermissionSet.Rider]: [
      ...organizationPermissionSetGrouping.active[OrganizationPermissionSet.ViewOwn],
      ...organizationPermissionSetGrouping.active[OrganizationPermissionSet.ViewCustomSchemas],
      ...userOwnPermissionSetGrouping.active[UserOwnPermissionSet.User],
      ...userOwnPermissionSetGrouping.active[UserOwnPermissionSet.Rider],
      ...casePermissionSetGrouping.active[CasePermissionSet.SubmitOwn],
      ...casePermissionSetGrouping.active[CasePermissionSet.ViewOwn],
      ...paymentMethodTypePermissionSetGrouping.active[PaymentMethodTypePermissionSet.View],
      ...groupPermissionSetGrouping.active[GroupPermissionSet.WriteOwnMembership],
      ...groupPermissionSetGrouping.active[GroupPermissionSet.ViewOwnMembership],
      PermissionType.LIST_ANY_RIDER_ONBOARDING_FLOW,
      PermissionType.GET_OWN_REVIEW,
      PermissionType.POST_OWN_REVIEW,
      PermissionType.GET_OWN_PROMO_ALLOCATION,
      PermissionType.POST_OWN_PROMO_ALLOCATION,
      PermissionType.GET_ANY_SERVICE,
      PermissionType.LIST_ANY_SERVICE,
      PermissionType.GET_ANY_ANNOUNCEMENT,
      PermissionType.LIST_ACTIVE_ANNOUNCEMENT,
      PermissionType.GET_OWN_REQUEST,
      PermissionType.POST_OWN_REQUEST,
      PermissionType.POST_OWN_REQUEST_CANCELLATION,
      PermissionType.POST_OWN_REQUEST_FARE_ESTIMATE,
      PermissionType.PATCH_OWN_REQUEST,
      PermissionType.GET_OWN_LAST_REQUEST_VL,
      PermissionType.GET_OWN_REQUEST_VEHICLE,
      PermissionType.GET_OWN_REQUEST_SLOTS,
      PermissionType.GET_OWN_REQUEST_INSIGHTS,
      PermissionType.GET_OWN_REQUEST_PAYMENT_OPTIONS,
      PermissionType.GET_OWN_REQUEST_PREDICTIONS,
      PermissionType.CAN_CREATE_OWN_UNMATCHED_REQUEST,
      PermissionType.GET_ANY_VEHICLE,
      PermissionType.GET_OWN_VEHICLE,
      PermissionType.WRITE_OWN_VEHICLE,
      PermissionType.LIST_OWN_DUTY,
      PermissionType.GET_ANY_STOP,
      PermissionType.LIST_ANY_STOP,
      PermissionType.GET_ANY_ZONE,
      PermissionType.LIST_ANY_ZONE,
      PermissionType.POST_UPLOAD_PHOTO,
      PermissionType.GET_ESTIMATE_SERVICES,
      PermissionType.GET_ESTIMATE_SERVICES_FROM,
      PermissionType.GET_ESTIMATE_SERVICES_TO,
      PermissionType.GET_SERVICE_AVAILABILITY,
      PermissionType.GET_OWN_ESTIMATE_REQUEST,
      PermissionType.GET_JOURNEY_ESTIMATES,
      PermissionType.GET_JOURNEY_OPTIONS,
      PermissionType.GET_OWN_JOURNEY,
      PermissionType.WRITE_OWN_JOURNEY,
      PermissionType.POST_OWN_STRIPE_TOKEN,
      PermissionType.POST_OWN_STRIPE_SESSION,
      PermissionType.POST_OWN_STRIPE_SETUP_INTENT,
      PermissionType.POST_OWN_KAVELO_ID,
      PermissionType.POST_OWN_WALLET,
      PermissionType.LIST_OWN_WALLET_TRANSACTION,
      PermissionType.WRITE_OWN_WALLET_AUTO_TOP_UP,
      PermissionType.DELETE_OWN_WALLET_AUTO_TOP_UP,
      PermissionType.GET_OWN_PAYMENT_METHOD,
      PermissionType.DELETE_OWN_PAYMENT_METHOD,
      PermissionType.POST_OWN_PAY_COLLECTION_CALL,
      PermissionType.GET_OWN_PAY_COLLECTION_CALL,
      PermissionType.GET_ANY_CHARGE,
      PermissionType.GET_OWN_CHARGE,
      PermissionType.GET_OWN_FAVORITE_LOCATION,
      PermissionType.WRITE_OWN_FAVORITE_LOCATION,
      PermissionType.DELETE_OWN_FAVORITE_LOCATION,
      PermissionType.GET_ANY_GROUP,
      PermissionType.GET_OWN_CONNECTED_ACCOUNT,
      PermissionType.DELETE_OWN_CONNECTED_ACCOUNT,
      PermissionType.LIST_OWN_DEVICE,
      PermissionType.WRITE_OWN_DEVICE,
      PermissionType.DELETE_OWN_DEVICE,
      PermissionType.GET_OWN_FARE_PASS_ALLOCATION,
      PermissionType.POST_OWN_FARE_PASS_ALLOCATION,
      PermissionType.GET_ANY_FARE_PASS,
      PermissionType.GET_OWN_TIP,
      PermissionType.POST_OWN_TIP,
      PermissionType.GET_ANY_TIP_POLICY,
      PermissionType.POST_OWN_CHARGE,
      PermissionType.GET_AUTOCOMPLETE_SUGGESTIONS,
      PermissionType.GET_PLACE_DETAILS,
      PermissionType.GET_REVERSE_GEOCODE,
      PermissionType.GET_OWN_USER_FLEET_AGREEMENT,
      PermissionType.POST_OWN_USER_FLEET_AGREEMENT,
      PermissionType.DELETE_OWN_USER_FLEET_AGREEMENT,
      PermissionType.GET_OWN_TICKET_INSTANCE,
      PermissionType.WRITE_OWN_TICKET_INSTANCE,
    ],
  }),
  deprecated: [],
  unAssignablePermissionSets: [RiderPermissionSet.Rider],
};

export const RiderOnboardingFlowPermissionSet = {
  View: 'rider_onboarding_view',
  Write: 'rider_onboarding_write',
} as const;
/**
 * Kept apart from RiderPermissionSet: these two values concern the onboarding flows themselves,
 * and holding the rider set does not make a value of this union valid there.
 */
export type RiderOnboardingFlowPermissionSet =
  (typeof RiderOnboardingFlowPermissionSet)[keyof typeof RiderOnboardingFlowPermissionSet];

/**
 * LIST_ANY_RIDER_ONBOARDING_FLOW is also listed directly in the rider set, so riders carry it
 * without this View set. Removing it here leaves riders unaffected.
 * WRITE_ANY_RIDER_ONBOARDING_FLOW is not among the permissions listed directly for riders.
 */
export const riderOnboardingFlowPermissionSetGrouping: PermissionSetGrouping<RiderOnboardingFlowPermissionSet> =
  {
    key: PermissionSetGroupingKey.RiderOnboardingFlow,
    active: lookupTable({
      [RiderOnboardingFlowPermissionSet.View]: [PermissionType.LIST_ANY_RIDER_ONBOARDING_FLOW],
      [RiderOnboardingFlowPermissionSet.Write]: [PermissionType.WRITE_ANY_RIDER_ONBOARDING_FLOW],
    }),
    deprecated: [],
    unAssignablePermissionSets: [],
  };

/**
 * Refers to the same table object as the grouping, not a copy, so both names show the same
 * permissions. It has to follow the grouping's declaration, because a const cannot be read before
 * it is initialized. The key and the deprecated and unassignable lists are not reachable through
 * this name.
 */
export const riderPermissionSets = riderPermissionSetGrouping.active;
/**
 * Shares its table with the onboarding grouping in the same way, and is keyed by the view and
 * write values.
 */
export const riderOnboardingFlowPermissionSets = riderOnboardingFlowPermissionSetGrouping.active;
