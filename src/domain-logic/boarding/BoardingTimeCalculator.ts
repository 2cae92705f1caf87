import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import { MetadataError } from '@/domain/errors/MetadataError';
import type { Count } from '@/domain/records/Count';
import type { Service } from '@/domain/records/Service';
import { MINUTE } from '@/domain/time/units';
import type { Logger } from '@/domain-logic/logging/Logger';
import type { Request } from '@/domain-logic/request/Request';
import { RequestSemantics } from '@/domain-logic/request/RequestSemantics';
import type { Slot, SlotBin } from '@/domain-logic/slots/Slot';

/** The extra time of a need that the service's settings don't list. */
export const DEFAULT_ACCESSIBILITY_EXTRA_BOARDING_TIME = MINUTE;

/** How long a vehicle stands at a stop so that riders can board and alight. */
export class BoardingTimeCalculator {
  /** One time for each bin. The last takes 0, since the vehicle doesn't drive on from there. */
  static calculateBoardingTimes(
    boardingInfoByService: BoardingInfoByService,
    bins: readonly SlotBin[],
    requests: ReadonlyMap<string, BoardingRequest>,
    driverBreaks: ReadonlyMap<string, DriverBreak>,
    logger: WarningLogger,
  ): number[] {
    const boardingTimes = bins
      .slice(0, -1)
      .map(({ slots }) =>
        BoardingTimeCalculator.calculateBoardingTimesForBin(
          boardingInfoByService,
          slots,
          requests,
          driverBreaks,
          logger,
        ),
      );
    return [...boardingTimes, 0];
  }

  /** The longest base time counts once, extra times and breaks count for every slot. */
  static calculateBoardingTimesForBin(
    boardingInfoByService: BoardingInfoByService,
    slots: readonly Slot[],
    requests: ReadonlyMap<string, BoardingRequest>,
    driverBreaks: ReadonlyMap<string, DriverBreak>,
    logger: WarningLogger,
  ): number {
    let base = 0;
    let sum = 0;
    for (const { requestId, driverBreakId } of slots) {
      const request = requestId ? requests.get(requestId) : undefined;
      if (request && BoardingTimeCalculator.incursBoardingTime(request)) {
        const info = BoardingTimeCalculator.getServiceBoardingInfo(request, boardingInfoByService);
        base = Math.max(base, info.baseBoardingTime);
        sum += BoardingTimeCalculator.evaluateRequestExtraBoardingTime(info, request, logger);
      } else if (driverBreakId) {
        sum += driverBreaks.get(driverBreakId)?.breakLength ?? 0;
      }
    }
    return base + sum;
  }

  static getServiceBoardingInfo(
    { serviceId }: Pick<Request, 'serviceId'>,
    boardingInfoByService: BoardingInfoByService,
  ): ServiceBoardingInfo {
    const info = boardingInfoByService.get(serviceId);
    if (info) return info;
    throw new MetadataError(`Missing boarding info for service ${serviceId}`, {
      serviceId,
      serviceIdWithSettings: [...boardingInfoByService.keys()],
    });
  }

  static incursBoardingTime(request: Pick<Request, 'flagDownDutyId'>): boolean {
    return !RequestSemantics.isFlagDownRequest(request);
  }

  static evaluateRequestBoardingTime(
    serviceBoardingInfo: ServiceBoardingInfo,
    request: RequestNeeds,
    logger: WarningLogger,
  ): number {
    return (
      BoardingTimeCalculator.evaluateRequestExtraBoardingTime(
        serviceBoardingInfo,
        request,
        logger,
      ) + serviceBoardingInfo.baseBoardingTime
    );
  }

  static evaluateRequestExtraBoardingTime(
    serviceBoardingInfo: ServiceBoardingInfo,
    request: RequestNeeds,
    logger: WarningLogger,
  ): number {
    const logContext = { serviceBoardingInfo, request };
    return (request.accessibilityFeatures ?? []).reduce((sum, feature) => {
      const extraTime = BoardingTimeCalculator.getExtraBoardingTimeForAccessibilityFeature(
        feature,
        serviceBoardingInfo,
        logger,
        logContext,
      );
      return sum + extraTime * feature.count;
    }, 0);
  }

  static getExtraBoardingTimeForAccessibilityFeature(
    feature: Count<AccessibilityFeature>,
    serviceBoardingInfo: ServiceBoardingInfo,
    logger: WarningLogger,
    logContext: Record<string, unknown>,
  ): number {
    const known = BoardingTimeCalculator.findAccessibilityFeature(
      feature,
      serviceBoardingInfo,
      logger,
      { ...logContext, accessibilityFeatureProvider: 'service' },
    );
    return known ? known.defaultExtraBoardingTime : DEFAULT_ACCESSIBILITY_EXTRA_BOARDING_TIME;
  }

  static findAccessibilityFeature(
    feature: Count<AccessibilityFeature>,
    serviceBoardingInfo: ServiceBoardingInfo,
    logger: WarningLogger,
    logContext: Record<string, unknown>,
  ): ServiceAccessibilityFeature | undefined {
    const known = serviceBoardingInfo.accessibilityFeatures.find(
      ({ type }) => type === feature.type,
    );
    if (!known) {
      logger.warn(`Missing accessibility feature: ${JSON.stringify(feature)}`, logContext);
    }
    return known;
  }
}

type ServiceAccessibilityFeature = Service['accessibilityFeatures'][number];

/** A service's record serves too. */
export type ServiceBoardingInfo = {
  /** Whatever the number of riders. */
  baseBoardingTime: number;
  accessibilityFeatures: ServiceAccessibilityFeature[];
};
type BoardingInfoByService = ReadonlyMap<string, ServiceBoardingInfo>;

type RequestNeeds = Pick<Request, 'accessibilityFeatures'>;
type BoardingRequest = RequestNeeds & Pick<Request, 'serviceId' | 'flagDownDutyId'>;
type DriverBreak = { breakLength: number };
type WarningLogger = Pick<Logger, 'warn'>;
