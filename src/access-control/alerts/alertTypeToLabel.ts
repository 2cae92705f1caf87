import { lookupTable } from '@/access-control/lookupTable';
import { AlertType } from './AlertType';

/** The name that administrators read, if this is an alert at all. An agency's workflow can name its own alert. */
export function alertTypeToLabel(alertType: string, workflowLabel?: string): string | undefined {
  if (alertType === AlertType.WorkflowAdminNotification) {
    return workflowLabel || 'Custom Workflow Notification';
  }
  return labels[alertType];
}

const labels: Readonly<Record<string, string>> = lookupTable({
  [AlertType.NoScheduledDuties]: 'No Scheduled Duties',
  [AlertType.LateDuties]: 'Late Duty',
  [AlertType.LateDutyStart]: 'Late Duty Start',
  [AlertType.NeedVehicleLocationUpdate]: 'Lost Vehicle Location',
  [AlertType.NegativeReviewPosted]: 'Negative Review Posted',
  [AlertType.PositiveCommentReviewPosted]: 'Positive Review Posted With Comment',
  [AlertType.NoShowCancellation]: 'No Show Cancellation',
  [AlertType.SystemAtCapacity]: 'System At Capacity',
  [AlertType.NoDriversAvailable]: 'No Drivers Available',
  [AlertType.IdleVehicle]: 'Idle Vehicle',
  [AlertType.StrandedRequestsDetected]: 'Stranded Requests Detected',
  [AlertType.SimultaneousDriverLogin]: 'Simultaneous Driver Login',
  [AlertType.RecurringTripFailure]: 'Recurring Trip Failure',
  [AlertType.CaseAssignment]: 'Case Assignment',
  [AlertType.ImportErrors]: 'Import Errors',
  [AlertType.WorkflowIssues]: 'Workflow Issues',
});
