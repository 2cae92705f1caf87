import { lookupTable } from '@/access-control/lookupTable';
import { MINUTE } from '@/domain/time/units';
import { AlertType } from './AlertType';

export const LATE_DUTIES_THRESHOLD_S = 10 * MINUTE;
export const LATE_DUTY_START_THRESHOLD_S = 5 * MINUTE;
export const NEED_VEHICLE_LOCATION_UPDATE_THRESHOLD_S = 5 * MINUTE;
export const SYSTEM_AT_CAPACITY_THRESHOLD_S = 20 * MINUTE;
export const IDLE_VEHICLE_THRESHOLD_S = 10 * MINUTE;

/** The threshold of each kind of alert in seconds, null where it has none. */
export const alertThresholdS: Readonly<Record<AlertType, number | null>> = lookupTable({
  [AlertType.LateDuties]: LATE_DUTIES_THRESHOLD_S,
  [AlertType.LateDutyStart]: LATE_DUTY_START_THRESHOLD_S,
  [AlertType.NeedVehicleLocationUpdate]: NEED_VEHICLE_LOCATION_UPDATE_THRESHOLD_S,
  [AlertType.NoScheduledDuties]: null,
  [AlertType.PositiveCommentReviewPosted]: null,
  [AlertType.NegativeReviewPosted]: null,
  [AlertType.NoShowCancellation]: null,
  [AlertType.SystemAtCapacity]: SYSTEM_AT_CAPACITY_THRESHOLD_S,
  [AlertType.NoDriversAvailable]: null,
  [AlertType.IdleVehicle]: IDLE_VEHICLE_THRESHOLD_S,
  [AlertType.StrandedRequestsDetected]: null,
  [AlertType.SimultaneousDriverLogin]: null,
  [AlertType.RecurringTripFailure]: null,
  [AlertType.CaseAssignment]: null,
  [AlertType.ImportErrors]: null,
  [AlertType.WorkflowAdminNotification]: null,
  [AlertType.WorkflowIssues]: null,
});
