import { RequestIntentType } from '@/domain/enumerations/RequestIntentType';
import {
  ArriveByPickupConstraintType,
  MatchingEndpoint,
} from '@/domain/enumerations/otherVocabulary';
import { InternalServerError } from '@/domain/errors/otherErrors';
import { MINUTE } from '@/domain/time/units';
import {
  BoardingTimeCalculator,
  type ServiceBoardingInfo,
} from '@/domain-logic/boarding/BoardingTimeCalculator';
import { Logger } from '@/domain-logic/logging/Logger';
import {
  type ArriveByConstraints,
  constrainArriveByDetour,
  constrainArriveByWindow,
  constrainLeaveAt,
  type LeaveAtConstraints,
  type RequestTimeConstraints,
} from '@/domain-logic/slots/timeConstraints';
import { FlagDownConstants } from './FlagDownConstants';
import type { ArriveByTime, LeaveAtTime, Request, TimeWindow } from './Request';
import { RequestSemantics } from './RequestSemantics';
import { ScheduledRequestFlexWindowType } from './ScheduledRequestFlexWindowType';

export const FIXED_TIME_CONSTRAINT_BUFFER = MINUTE;

/** What matching and routing must respect, worked out from what the rider asked for. */
export class RequestConstraints {
  static readonly AUTO_WINDOW_ARRIVE_BY_BUFFER = 5 * MINUTE;
  static readonly MANUAL_WINDOW_ARRIVE_BY_BUFFER = 30 * MINUTE;
  static readonly logger = Logger.build('RequestConstraints');

  static buildForUnmatched(
    timing: UnmatchedTiming,
    request: UnmatchedRequest,
    serviceBoardingInfo: ServiceBoardingInfo,
    walkingInfo: EstimateWalkingInfo,
    isWalkingFromCreation: boolean,
    flexWindowType: ScheduledRequestFlexWindowType,
  ): RequestTimeConstraints | undefined {
    if (timing.intentType === RequestIntentType.LeaveAt) {
      return RequestConstraints.buildLeaveAtUnmatched(
        timing,
        request,
        walkingInfo,
        isWalkingFromCreation,
        flexWindowType,
      );
    }
    if (timing.intentType === RequestIntentType.ArriveBy) {
      return RequestConstraints.buildArriveByUnmatched(
        timing,
        request,
        serviceBoardingInfo,
        walkingInfo.maxDropoffWalkingDuration,
        flexWindowType,
      );
    }
    return undefined;
  }

  static buildForMatched(
    timing: MatchedTiming,
    request: MatchedRequest,
    service: ConstrainingService,
  ): RequestTimeConstraints | undefined {
    if (timing.intentType === RequestIntentType.LeaveAt) {
      return RequestConstraints.buildLeaveAtMatched(timing, request, service);
    }
    if (timing.intentType === RequestIntentType.ArriveBy) {
      return RequestConstraints.buildArriveByMatched(timing, request, service);
    }
    return undefined;
  }

  static buildLeaveAtUnmatched(
    timing: LeaveAtTime & SearchFlex,
    request: UnmatchedRequest,
    walkingInfo: Omit<EstimateWalkingInfo, 'maxDropoffWalkingDuration'>,
    isWalkingFromCreation: boolean,
    flexWindowType: ScheduledRequestFlexWindowType,
  ): LeaveAtConstraints {
    const earliestTs = isManual(flexWindowType) ? 0 : walkingInfo.estimateCreatedTs;
    const walk = walkingInfo.maxPickupWalkingDuration;
    const desired = isWalkingFromCreation
      ? Math.max(earliestTs + walk, timing.requestedPickupTs)
      : Math.max(earliestTs, timing.requestedPickupTs) + walk;
    const flexibility = RequestSemantics.isFlagDownRequest(request)
      ? FlagDownConstants.FLAG_DOWN_PRE_MATCH_TRAVEL_DURATION_FLEXIBILITY
      : request.travelDurationFlexibility;
    return constrainLeaveAt(
      {
        min: desired - timing.searchFlexBackward,
        desired,
        max: desired + timing.searchFlexForward,
      },
      request.travelDuration + flexibility,
    );
  }

  static buildArriveByUnmatched(
    timing: ArriveByTime & SearchFlex & PickupLimits,
    request: UnmatchedRequest,
    serviceBoardingInfo: ServiceBoardingInfo,
    maxDropoffWalkingDuration: number,
    flexWindowType: ScheduledRequestFlexWindowType,
  ): ArriveByConstraints | undefined {
    const { searchFlexBackward, searchFlexForward } = timing;
    const anchorTs = timing.requestedDropoffTs - maxDropoffWalkingDuration;
    const buffer = Math.min(getArriveByBuffer(isManual(flexWindowType)), searchFlexBackward);
    const dropoffWindow = {
      min: anchorTs - searchFlexBackward,
      desired: anchorTs - buffer,
      max: anchorTs + searchFlexForward,
    };
    return buildArriveBy(dropoffWindow, anchorTs, request, serviceBoardingInfo, {
      arriveByPickupConstraintType: timing.arriveByPickupConstraintType,
      arriveByPickupConstraintFlex: timing.arriveByPickupConstraintFlex,
      flexBackward: searchFlexBackward,
    });
  }

  static buildLeaveAtMatched(
    timing: LeaveAtTime & Booking,
    request: MatchedRequest,
    service: Omit<ConstrainingService, keyof ServiceBoardingInfo>,
  ): LeaveAtConstraints {
    const isForNow =
      service.buildNextAvailableRequestsForNow &&
      timing.endpoint === MatchingEndpoint.NextAvailable;
    const isBoundToRequestedTime =
      RequestSemantics.isRecurringRequest(request) ||
      (timing.endpoint === MatchingEndpoint.Scheduled &&
        isManual(service.scheduledRequestFlexWindowType));
    const getInitialTs = () =>
      RequestConstraints.assertInitialScheduledTs(request.initialScheduledPickupTs, request.id);

    const desired = isForNow || isBoundToRequestedTime ? timing.requestedPickupTs : getInitialTs();
    // A ride for now may begin as late as was first scheduled, not only as was asked for.
    const latestAnchorTs = isBoundToRequestedTime ? timing.requestedPickupTs : getInitialTs();
    return constrainLeaveAt(
      {
        min: desired - request.acceptedFlexBackward,
        desired,
        max: latestAnchorTs + request.acceptedFlexForward,
      },
      request.travelDuration + request.travelDurationFlexibility,
    );
  }

  static buildArriveByMatched(
    timing: ArriveByTime & Booking,
    request: MatchedRequest,
    service: ConstrainingService,
  ): ArriveByConstraints | undefined {
    const { acceptedFlexBackward, acceptedFlexForward } = request;
    const isManualService = isManual(service.scheduledRequestFlexWindowType);
    const isBoundToRequestedTime = isManualService || RequestSemantics.isRecurringRequest(request);
    const anchorTs = isBoundToRequestedTime
      ? timing.requestedDropoffTs
      : RequestConstraints.assertInitialScheduledTs(request.initialScheduledDropoffTs, request.id);
    const buffer = Math.min(getArriveByBuffer(isManualService), acceptedFlexBackward);
    const dropoffWindow = {
      min: anchorTs - acceptedFlexBackward,
      desired: isBoundToRequestedTime ? anchorTs - buffer : anchorTs,
      max: anchorTs + acceptedFlexForward,
    };
    return buildArriveBy(dropoffWindow, anchorTs, request, service, {
      arriveByPickupConstraintType: request.arriveByPickupConstraintType,
      arriveByPickupConstraintFlex: request.arriveByPickupConstraintFlex,
      flexBackward: acceptedFlexBackward,
    });
  }

  /** The detour that the match brought, and a little more. */
  static calculateFlagdownPostMatchFlexibility(
    pickupTs: number,
    dropoffTs: number,
    travelDuration: number,
  ): number {
    const detour = dropoffTs - pickupTs - travelDuration;
    return detour + FlagDownConstants.FLAG_DOWN_POST_MATCH_TRAVEL_DURATION_FLEXIBILITY;
  }

  static assertInitialScheduledTs(ts: number | null | undefined, requestId: string): number {
    if (typeof ts === 'number' && !Number.isNaN(ts)) return ts;
    throw new InternalServerError(
      'Building matched constraints without initial scheduled timestamp',
      { requestId },
    );
  }
}

/** How far the search may move the requested time. */
type SearchFlex = { searchFlexBackward: number; searchFlexForward: number };
/** How the matched request was booked. */
type Booking = { endpoint?: MatchingEndpoint | null };
type PickupLimits = Pick<Request, 'arriveByPickupConstraintType' | 'arriveByPickupConstraintFlex'>;

type UnmatchedTiming = (LeaveAtTime | ArriveByTime) & SearchFlex & PickupLimits;
type MatchedTiming = (LeaveAtTime | ArriveByTime) & Booking;
export type RequestTiming = UnmatchedTiming | MatchedTiming;

/** The longest walks to the pickup and from the drop-off, and when the estimate was made. */
export type EstimateWalkingInfo = {
  estimateCreatedTs: number;
  maxPickupWalkingDuration: number;
  maxDropoffWalkingDuration: number;
};

type UnmatchedRequest = Pick<
  Request,
  'travelDuration' | 'travelDurationFlexibility' | 'flagDownDutyId' | 'accessibilityFeatures'
>;
type MatchedRequest = UnmatchedRequest &
  PickupLimits &
  Pick<
    Request,
    | 'id'
    | 'recurrenceId'
    | 'acceptedFlexBackward'
    | 'acceptedFlexForward'
    | 'initialScheduledPickupTs'
    | 'initialScheduledDropoffTs'
  >;

type ConstrainingService = ServiceBoardingInfo & {
  buildNextAvailableRequestsForNow: boolean;
  scheduledRequestFlexWindowType: ScheduledRequestFlexWindowType;
};

const isManual = (flexWindowType: ScheduledRequestFlexWindowType): boolean =>
  flexWindowType === ScheduledRequestFlexWindowType.ManualWithNegotiation;

const getArriveByBuffer = (hasManualWindows: boolean): number =>
  hasManualWindows
    ? RequestConstraints.MANUAL_WINDOW_ARRIVE_BY_BUFFER
    : RequestConstraints.AUTO_WINDOW_ARRIVE_BY_BUFFER;

const buildArriveBy = (
  dropoffWindow: TimeWindow,
  anchorTs: number,
  request: UnmatchedRequest,
  serviceBoardingInfo: ServiceBoardingInfo,
  limits: PickupLimits & { flexBackward: number },
): ArriveByConstraints | undefined => {
  const pickupType = limits.arriveByPickupConstraintType || ArriveByPickupConstraintType.Detour;
  if (pickupType === ArriveByPickupConstraintType.Detour) {
    const longestRide = request.travelDuration + request.travelDurationFlexibility;
    return constrainArriveByDetour(dropoffWindow, longestRide);
  }
  if (pickupType !== ArriveByPickupConstraintType.Window) return undefined;

  const boardingTime = BoardingTimeCalculator.evaluateRequestBoardingTime(
    serviceBoardingInfo,
    request,
    RequestConstraints.logger,
  );
  // Riders board at the pickup and alight at the drop-off.
  const max = anchorTs - request.travelDuration - 2 * boardingTime;
  const min = max - Math.min(limits.arriveByPickupConstraintFlex ?? Infinity, limits.flexBackward);
  const middle = (dropoffWindow.min + dropoffWindow.max) / 2;
  return constrainArriveByWindow({ ...dropoffWindow, desired: middle }, { min, desired: min, max });
};
