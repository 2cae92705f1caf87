import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import type { RequestDispatchStatus } from '@/domain/enumerations/RequestDispatchStatus';
import type { RequestIntentType } from '@/domain/enumerations/RequestIntentType';
import type { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { ArriveByPickupConstraintType } from '@/domain/enumerations/otherVocabulary';
import type { Count } from '@/domain/records/Count';

/** The earliest, the preferred and the latest moment. */
export type TimeWindow = { min: number; desired: number; max: number };

/** The rider fixes the pickup or the drop-off; the other moment may be known too. */
export type RequestedTime = LeaveAtTime | ArriveByTime;
export type LeaveAtTime = {
  intentType: typeof RequestIntentType.LeaveAt;
  requestedPickupTs: number;
  requestedDropoffTs?: number | null;
};
export type ArriveByTime = {
  intentType: typeof RequestIntentType.ArriveBy;
  requestedPickupTs?: number | null;
  requestedDropoffTs: number;
};

/** What dispatch reads of a ride request. An empty text counts as absent. */
export type Request = RequestedTime & {
  id: string;
  status: RequestStatus;
  /** While the request waits for a vehicle. */
  dispatchStatus?: RequestDispatchStatus | null;
  /** The oldest first. */
  statusChanges?: StatusChange[] | null;
  initialScheduledPickupTs?: number | null;
  initialScheduledDropoffTs?: number | null;
  unmatchedPickupWindow?: TimeWindow | null;
  unmatchedDropoffWindow?: TimeWindow | null;
  matchedPickupWindow?: TimeWindow | null;
  matchedDropoffWindow?: TimeWindow | null;
  /** Of the direct ride. */
  travelDuration: number;
  /** What the ride may take longer than the direct one. */
  travelDurationFlexibility: number;
  /** How far the times of a matched request may move earlier and later. */
  acceptedFlexBackward: number;
  acceptedFlexForward: number;
  /** Missing: `Detour`. */
  arriveByPickupConstraintType?: ArriveByPickupConstraintType | null;
  /** The longest window for the pickup. Missing: no limit. */
  arriveByPickupConstraintFlex?: number | null;
  /** Only when the rider flagged the vehicle down. */
  flagDownDutyId?: string | null;
  /** Of the recurring trip that made the request. */
  recurrenceId?: string | null;
  isExternallyDispatched?: boolean | null;
  externalDispatchFleetId?: string | null;
  serviceId: string;
  accessibilityFeatures?: Count<AccessibilityFeature>[] | null;
};

export type StatusChange = { dispatchStatus?: RequestDispatchStatus | null; ts: number };
