import { lookupTable } from '@/access-control/lookupTable';
import { PermissionType } from '@/access-control/permissions/PermissionType';
import { AlertType } from './AlertType';

/** What a user must be allowed to do to receive the alert. */
export function alertTypeToPermission(alertType: string): PermissionType {
  return receivePermissions[alertType] ?? PermissionType.POST_OWN_ALERT_SUBSCRIPTION;
}

const receivePermissions: Readonly<Record<string, PermissionType>> = lookupTable({
  [AlertType.NoScheduledDuties]: PermissionType.RECEIVE_NO_SCHEDULED_DUTIES_ALERT,
  [AlertType.LateDuties]: PermissionType.RECEIVE_LATE_DUTIES_ALERT,
  [AlertType.LateDutyStart]: PermissionType.RECEIVE_LATE_DUTY_START_ALERT,
  [AlertType.NeedVehicleLocationUpdate]: PermissionType.RECEIVE_NEED_VEHICLE_LOCATION_UPDATE_ALERT,
  [AlertType.NegativeReviewPosted]: PermissionType.RECEIVE_NEGATIVE_REVIEW_POSTED_ALERT,
  [AlertType.PositiveCommentReviewPosted]:
    PermissionType.RECEIVE_POSITIVE_COMMENT_REVIEW_POSTED_ALERT,
  [AlertType.NoShowCancellation]: PermissionType.RECEIVE_NO_SHOW_CANCELLATION_ALERT,
  [AlertType.SystemAtCapacity]: PermissionType.RECEIVE_SYSTEM_AT_CAPACITY_ALERT,
  [AlertType.NoDriversAvailable]: PermissionType.RECEIVE_NO_DRIVERS_AVAILABLE_ALERT,
  [AlertType.IdleVehicle]: PermissionType.RECEIVE_IDLE_VEHICLE_ALERT,
  [AlertType.StrandedRequestsDetected]: PermissionType.RECEIVE_STRANDED_REQUESTS_ALERT,
  [AlertType.SimultaneousDriverLogin]: PermissionType.RECEIVE_SIMULTANEOUS_DRIVER_LOGIN_ALERT,
  [AlertType.RecurringTripFailure]: PermissionType.RECEIVE_RECURRING_TRIP_FAILURE_ALERT,
  [AlertType.CaseAssignment]: PermissionType.RECEIVE_CASE_ASSIGNMENT_ALERT,
});
