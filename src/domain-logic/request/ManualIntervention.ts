import { RequestDispatchStatus } from '@/domain/enumerations/RequestDispatchStatus';
import type { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { Time } from '@/domain/time/Time';
import { HOUR, MINUTE } from '@/domain/time/units';
import { RequestSemantics } from './RequestSemantics';

/** When an operator may step in. */
export class ManualIntervention {
  static readonly REQUEST_REVERSE_ALLOWED = HOUR;
  static readonly PAYMENT_CANCEL_DELAY = ManualIntervention.REQUEST_REVERSE_ALLOWED + 5 * MINUTE;
  static readonly ON_HOLD_AFTER_UNMATCHING_TIME = 5 * MINUTE;

  static getForceMatchCandidateDutyWindow(ts: number): { fromTs: number; toTs: number } {
    return { fromTs: ts + 5 * MINUTE, toTs: ts + HOUR };
  }

  /** From one hour before the given moment on. */
  static canRequestBeForceMatched(
    status: RequestStatus,
    dispatchStatus: RequestDispatchStatus | null | undefined,
    ts: number,
  ): boolean {
    return (
      RequestSemantics.isProcessing(status) &&
      (dispatchStatus === RequestDispatchStatus.Unscheduled ||
        dispatchStatus === RequestDispatchStatus.OnHold) &&
      Time.getNowTs() >= ts - HOUR
    );
  }
}
