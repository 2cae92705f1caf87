import { RequestDispatchStatus } from '@/domain/enumerations/RequestDispatchStatus';
import { RequestIntentType } from '@/domain/enumerations/RequestIntentType';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { Time } from '@/domain/time/Time';
import { MINUTE } from '@/domain/time/units';
import type { Request, RequestedTime } from './Request';

export const VERY_LATE_THRESHOLD = 10 * MINUTE;

/** Where a ride request stands in its life. */
export class RequestSemantics {
  static readonly MATCHED_REQUEST_STATUSES: readonly RequestStatus[] = [
    RequestStatus.Accepted,
    RequestStatus.Arriving,
    RequestStatus.InProgress,
    RequestStatus.Completed,
  ];
  /** Waiting for a vehicle. */
  static readonly PROCESSING_REQUEST_STATUSES: readonly RequestStatus[] = [
    RequestStatus.Processing,
    RequestStatus.ServiceDisruption,
  ];
  static readonly IN_PROGRESS_REQUEST_STATUSES: readonly RequestStatus[] = [
    RequestStatus.Accepted,
    RequestStatus.Arriving,
    RequestStatus.InProgress,
  ];
  static readonly TERMINAL_STATUSES: readonly RequestStatus[] = [
    RequestStatus.Completed,
    RequestStatus.Cancelled,
    RequestStatus.NoDriversAvailable,
  ];
  static readonly ALLOWED_DISPATCH_STATUSES_FOR_REQUEST_REMATCH: ReadonlySet<RequestDispatchStatus> =
    new Set([
      RequestDispatchStatus.Unscheduled,
      RequestDispatchStatus.OnHold,
      RequestDispatchStatus.OfferedToFleet,
    ]);

  static isFlagDownRequest(request: Pick<Request, 'flagDownDutyId'>): boolean {
    return Boolean(request.flagDownDutyId);
  }

  static isRecurringRequest(request: Pick<Request, 'recurrenceId'>): boolean {
    return Boolean(request.recurrenceId);
  }

  static isMatched(status: RequestStatus): boolean {
    return RequestSemantics.MATCHED_REQUEST_STATUSES.includes(status);
  }

  static isProcessing(status: RequestStatus): boolean {
    return RequestSemantics.PROCESSING_REQUEST_STATUSES.includes(status);
  }

  /** Whether the request may move to another vehicle. */
  static isRematchingAllowed(
    request: Pick<Request, 'status' | 'dispatchStatus' | 'statusChanges'> & ExternalDispatch,
  ): boolean {
    const { status, dispatchStatus } = request;
    if (status === RequestStatus.Accepted) return true;
    if (status === RequestStatus.Arriving) return !RequestSemantics.isExternallyDispatched(request);
    if (!RequestSemantics.isProcessing(status) || !dispatchStatus) return false;
    return (
      RequestSemantics.ALLOWED_DISPATCH_STATUSES_FOR_REQUEST_REMATCH.has(dispatchStatus) ||
      RequestSemantics.hasBeenInAwaitingDispatchForTooLong(request)
    );
  }

  /** Whether a request that waits for a vehicle again keeps the windows of its first match. */
  static isKeepingOriginalFlexWindow(
    request: Partial<
      Pick<
        Request,
        | 'status'
        | 'matchedPickupWindow'
        | 'matchedDropoffWindow'
        | 'initialScheduledPickupTs'
        | 'initialScheduledDropoffTs'
      >
    >,
  ): boolean {
    return (
      request.status !== undefined &&
      RequestSemantics.isProcessing(request.status) &&
      Boolean(request.matchedPickupWindow || request.matchedDropoffWindow) &&
      Number.isFinite(request.initialScheduledPickupTs) &&
      Number.isFinite(request.initialScheduledDropoffTs)
    );
  }

  static wrapDesiredTime(
    desiredTs: number,
    intentType: RequestIntentType,
  ): RequestedTime | undefined {
    if (intentType === RequestIntentType.LeaveAt) {
      return { requestedPickupTs: desiredTs, intentType };
    }
    if (intentType === RequestIntentType.ArriveBy) {
      return { requestedDropoffTs: desiredTs, intentType };
    }
    return undefined;
  }

  static getDesiredTs(request: RequestedTime): number | undefined {
    if (request.intentType === RequestIntentType.LeaveAt) return request.requestedPickupTs;
    if (request.intentType === RequestIntentType.ArriveBy) return request.requestedDropoffTs;
    return undefined;
  }

  /** Works out the time that the rider left open. */
  static buildRequestedTimes(
    request: RequestedTime,
    travelDuration: number,
  ): RequestedTimes | undefined {
    if (request.intentType === RequestIntentType.LeaveAt) {
      const { intentType, requestedPickupTs } = request;
      const requestedDropoffTs = requestedPickupTs + travelDuration;
      return { intentType, requestedPickupTs, requestedDropoffTs };
    }
    if (request.intentType === RequestIntentType.ArriveBy) {
      const { intentType, requestedDropoffTs } = request;
      const requestedPickupTs = requestedDropoffTs - travelDuration;
      return { intentType, requestedPickupTs, requestedDropoffTs };
    }
    return undefined;
  }

  /** A record that carries the answer is believed, even when it is empty there. */
  static isExternallyDispatched(request: ExternalDispatch): boolean {
    return Boolean(
      'isExternallyDispatched' in request
        ? request.isExternallyDispatched
        : request.externalDispatchFleetId,
    );
  }

  static hasBeenInAwaitingDispatchForTooLong(request: Pick<Request, 'statusChanges'>): boolean {
    const latest = request.statusChanges?.at(-1);
    return (
      latest?.dispatchStatus === RequestDispatchStatus.AwaitingDispatch &&
      latest.ts < Time.getNowTs() - 15 * MINUTE
    );
  }
}

type ExternalDispatch = Pick<Request, 'isExternallyDispatched' | 'externalDispatchFleetId'>;
type RequestedTimes = {
  intentType: RequestIntentType;
  requestedPickupTs: number;
  requestedDropoffTs: number;
};
