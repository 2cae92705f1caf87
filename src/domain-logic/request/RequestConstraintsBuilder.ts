import { RequestIntentType } from '@/domain/enumerations/RequestIntentType';
import { ArriveByPickupConstraintType } from '@/domain/enumerations/otherVocabulary';
import { UnexpectedError } from '@/domain/errors/otherErrors';
import {
  type ArriveByConstraints,
  constrainArriveByDetour,
  constrainArriveByWindow,
  constrainLeaveAt,
  type LeaveAtConstraints,
  type RequestTimeConstraints,
} from '@/domain-logic/slots/timeConstraints';
import { FlagDownConstants } from './FlagDownConstants';
import type { Request, TimeWindow } from './Request';
import { RequestSemantics } from './RequestSemantics';

/**
 * Takes the windows that are stored on the request. `RequestConstraints` works them out anew, by
 * rules of its own.
 */
export class RequestConstraintsBuilder {
  static buildForUnmatched(
    request: WindowedRequest,
    intentType: RequestIntentType,
    notBeforeTs: number,
  ): RequestTimeConstraints | undefined {
    if (intentType === RequestIntentType.LeaveAt) {
      return RequestConstraintsBuilder.buildLeaveAtUnmatched(request, notBeforeTs);
    }
    if (intentType === RequestIntentType.ArriveBy) {
      return RequestConstraintsBuilder.buildArriveByUnmatched(request);
    }
    return undefined;
  }

  static buildForMatched(
    request: WindowedRequest,
    intentType: RequestIntentType,
  ): RequestTimeConstraints | undefined {
    if (intentType === RequestIntentType.LeaveAt) {
      return RequestConstraintsBuilder.buildLeaveAtMatched(request);
    }
    if (intentType === RequestIntentType.ArriveBy) {
      return RequestConstraintsBuilder.buildArriveByMatched(request);
    }
    return undefined;
  }

  /** The whole pickup window moves later when its desired time has passed already. */
  static buildLeaveAtUnmatched(request: WindowedRequest, notBeforeTs: number): LeaveAtConstraints {
    const window = request.unmatchedPickupWindow;
    if (!window) throw missingWindow(request, 'Unmatched', 'pickup');

    const flexibility = RequestSemantics.isFlagDownRequest(request)
      ? FlagDownConstants.FLAG_DOWN_PRE_MATCH_TRAVEL_DURATION_FLEXIBILITY
      : request.travelDurationFlexibility;
    const shift = Math.max(notBeforeTs - window.desired, 0);
    return constrainLeaveAt(
      { min: window.min + shift, desired: window.desired + shift, max: window.max + shift },
      request.travelDuration + flexibility,
    );
  }

  static buildArriveByUnmatched(request: WindowedRequest): ArriveByConstraints {
    const { unmatchedPickupWindow, unmatchedDropoffWindow } = request;
    return buildArriveBy(request, 'Unmatched', unmatchedPickupWindow, unmatchedDropoffWindow);
  }

  static buildLeaveAtMatched(request: WindowedRequest): LeaveAtConstraints {
    const window = request.matchedPickupWindow;
    if (!window) throw missingWindow(request, 'Matched', 'pickup');

    return constrainLeaveAt(window, request.travelDuration + request.travelDurationFlexibility);
  }

  static buildArriveByMatched(request: WindowedRequest): ArriveByConstraints {
    const { matchedPickupWindow, matchedDropoffWindow } = request;
    return buildArriveBy(request, 'Matched', matchedPickupWindow, matchedDropoffWindow);
  }
}

type WindowedRequest = Pick<
  Request,
  | 'id'
  | 'unmatchedPickupWindow'
  | 'unmatchedDropoffWindow'
  | 'matchedPickupWindow'
  | 'matchedDropoffWindow'
  | 'travelDuration'
  | 'travelDurationFlexibility'
  | 'arriveByPickupConstraintType'
  | 'flagDownDutyId'
>;
type Stage = 'Unmatched' | 'Matched';

const missingWindow = ({ id }: WindowedRequest, stage: Stage, stop: 'pickup' | 'dropoff') =>
  new UnexpectedError(`${stage} request missing ${stop} window`, { requestId: id });

const buildArriveBy = (
  request: WindowedRequest,
  stage: Stage,
  pickupWindow: TimeWindow | null | undefined,
  dropoffWindow: TimeWindow | null | undefined,
): ArriveByConstraints => {
  if (!dropoffWindow) throw missingWindow(request, stage, 'dropoff');
  if (request.arriveByPickupConstraintType !== ArriveByPickupConstraintType.Window) {
    const longestRide = request.travelDuration + request.travelDurationFlexibility;
    return constrainArriveByDetour(dropoffWindow, longestRide);
  }
  if (!pickupWindow) throw missingWindow(request, stage, 'pickup');

  return constrainArriveByWindow(dropoffWindow, pickupWindow);
};
