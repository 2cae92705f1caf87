/** What the platform alerts administrators to. */
export const AlertType = {
  NoScheduledDuties: 'noScheduledDuties',
  LateDuties: 'lateDuties',
  LateDutyStart: 'lateDutyStart',
  NeedVehicleLocationUpdate: 'needVehicleLocationUpdate',
  NegativeReviewPosted: 'negativeReviewPosted',
  PositiveCommentReviewPosted: 'positiveCommentReviewPosted',
  NoShowCancellation: 'noShowCancellation',
  SystemAtCapacity: 'systemAtCapacity',
  NoDriversAvailable: 'noDriversAvailable',
  IdleVehicle: 'idleVehicle',
  StrandedRequestsDetected: 'strandedRequestsDetected',
  SimultaneousDriverLogin: 'simultaneousDriverLogin',
  RecurringTripFailure: 'recurringTripFailure',
  CaseAssignment: 'caseAssignment',
  ImportErrors: 'importErrors',
  WorkflowAdminNotification: 'workflowAdminNotification',
  WorkflowIssues: 'workflowIssues',
} as const;
export type AlertType = (typeof AlertType)[keyof typeof AlertType];
