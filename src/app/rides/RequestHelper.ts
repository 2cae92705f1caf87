import { AccessibilityFeatureHelper } from '@/app/booking/AccessibilityFeatureHelper';
import { st } from '@/app/texts/st';
import { formatTimeAccordingToOrg } from '@/app/time/organizationTime';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import type { Currency } from '@/domain/enumerations/Currency';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { RiderType } from '@/domain/enumerations/RiderType';
import type { Count } from '@/domain/records/Count';
import type { Request } from '@/domain/records/Request';
import { DateTime } from '@/domain/time/DateTime';
import { Time } from '@/domain/time/Time';
import { LinkedOpenFleetProvider } from './LinkedOpenFleetProvider';

/** What a ride and the ride of a journey both tell of where they stand. */
type RideStanding = Partial<
  Pick<Request, 'status' | 'pickupEta' | 'dropoffEta' | 'scheduledPickupTs'>
>;

/** What the trip screens say about a ride, so that it reads the same everywhere. */
export class RequestHelper {
  static getAcceptedStatusText({ pickupEta, scheduledPickupTs }: RideStanding): string {
    const isDriverNear = !!pickupEta && countFromNow(pickupEta, 'hours') < 1;
    const arrivalTs = isDriverNear ? pickupEta : scheduledPickupTs;
    return arrivalTs
      ? cardTexts.driverArrives({ minutes: RequestHelper.getMinutesUntilPickup(arrivalTs) })
      : cardTexts.driverArriving();
  }

  static getInProgressStatusText({ dropoffEta }: RideStanding): string {
    if (!dropoffEta) return cardTexts.onYourWay();
    const minutes = Math.max(1, countFromNow(dropoffEta, 'minutes'));
    return cardTexts.dropoffEtaMin({ minutes });
  }

  /** Answers "where is it?" while a vehicle comes or drives. Empty at any other time. */
  static getVehicleStatusText(ride: RideStanding): string {
    return (ride.status && VEHICLE_TEXTS[ride.status]?.(ride)) ?? '';
  }

  /** A vehicle that is late counts as due in a minute. */
  static getMinutesUntilPickup(pickupTs: number): number {
    return Math.max(1, countFromNow(pickupTs, 'minutes'));
  }

  static getEstimatedArrival({ dropoffEta }: Request): string | null {
    if (!dropoffEta) return null;
    return Time.getNowTs() >= dropoffEta ? cardTexts.dropoffEtaNow() : formatTime(dropoffEta);
  }

  static getLatestArrival({ dropoffEtaLatest }: Request): string | null {
    return dropoffEtaLatest ? formatTime(dropoffEtaLatest) : null;
  }

  static getPickupEta({ estimatedPickupTime }: Request): string {
    return formatTime(estimatedPickupTime.ts);
  }

  static getDropoffEta({ estimatedDropoffTime }: Request): string {
    return formatTime(estimatedDropoffTime.ts);
  }

  /** When to leave on foot for the pickup. */
  static getOriginEta({ estimatedPickupTime, pickupWalkingDuration }: Request): string {
    return formatTime(estimatedPickupTime.ts - (pickupWalkingDuration ?? 0));
  }

  /** When the rider is there on foot at the latest. */
  static getDestinationEta({ dropoffEtaLatest, dropoffWalkingDuration }: Request): string | null {
    return dropoffEtaLatest ? formatTime(dropoffEtaLatest + (dropoffWalkingDuration ?? 0)) : null;
  }

  static getLatestDropoff(request: Request): string | null {
    const time = RequestHelper.getLatestArrival(request);
    return time && st.components.timeline.latest({ time });
  }

  /** What an edit adds to the fare or takes off it. */
  static getFareChange(amount: number, currency: Currency): string {
    const texts = st.components.editRideOptions;
    if (amount === 0) return texts.fareUnchanged();

    const fare = CurrencyHelper.format(Math.abs(amount), currency);
    return amount > 0 ? texts.fareIncrease({ fare }) : texts.fareDecrease({ fare });
  }

  static riderTypeToString({ type, count }: Count<RiderType>): string {
    return getLabel(count > 1 ? st.enums.riderTypePlural : st.enums.riderType, type);
  }

  static accessibilityTypeToString({ type, count }: Count<AccessibilityFeature>): string {
    const { singular, plural } = AccessibilityFeatureHelper;
    return getLabel(count > 1 ? plural : singular, type);
  }

  /** The outside provider that runs the ride, if one does. */
  static getLinkedOpenFleetProvider({
    externalUrl,
  }: Pick<Request, 'externalUrl'>): LinkedOpenFleetProvider | undefined {
    return Object.values(LinkedOpenFleetProvider).find((provider) =>
      externalUrl?.includes(PROVIDER_DOMAINS[provider]),
    );
  }

  static enforceUrlScheme(url: string): string {
    return /^https?:\/\//i.test(url) ? url : `https://${url}`;
  }

  static tripHasStarted({ requestedPickupTs }: Request): boolean {
    return requestedPickupTs < Time.getNowTs();
  }

  static beforeCutoffTime({ matchCutoffTs }: Request): boolean {
    return !!matchCutoffTs && matchCutoffTs > Time.getNowTs();
  }

  static requestHasPickupTime({ status }: Pick<Request, 'status'>): boolean {
    return STATUSES_WITH_PICKUP_TIME.includes(status);
  }

  static onDemandRequestWasMatched(request: Pick<Request, 'status'> | null | undefined): boolean {
    return !!request && RequestHelper.requestHasPickupTime(request);
  }

  /** Tells a request from a journey in a mixed list. */
  static isTripRequest<Trip extends object>(trip: Trip): trip is Extract<Trip, Request> {
    return 'estimateId' in trip;
  }
}

/** Null: no vehicle to tell of. */
const VEHICLE_TEXTS: Record<RequestStatus, ((ride: RideStanding) => string) | null> = {
  [RequestStatus.Processing]: null,
  [RequestStatus.NoDriversAvailable]: null,
  [RequestStatus.ServiceDisruption]: null,
  [RequestStatus.Accepted]: RequestHelper.getAcceptedStatusText,
  [RequestStatus.Arriving]: ({ pickupEta }) =>
    pickupEta && pickupEta < Time.getNowTs()
      ? cardTexts.driverIsHere()
      : cardTexts.driverArriving(),
  [RequestStatus.InProgress]: RequestHelper.getInProgressStatusText,
  [RequestStatus.Cancelled]: null,
  [RequestStatus.Completed]: null,
};

const STATUSES_WITH_PICKUP_TIME: readonly RequestStatus[] = [
  RequestStatus.Accepted,
  RequestStatus.Arriving,
  RequestStatus.InProgress,
  RequestStatus.Completed,
];

const PROVIDER_DOMAINS: Record<LinkedOpenFleetProvider, string> = {
  [LinkedOpenFleetProvider.Lyft]: 'lyft.com',
  [LinkedOpenFleetProvider.Uber]: 'uber.com',
};

const cardTexts = st.components.requestCard;

const formatTime = (value: number): string => formatTimeAccordingToOrg({ value });

/** Whole units, cut toward zero. */
const countFromNow = (ts: number, unit: 'hours' | 'minutes'): number =>
  DateTime.unix(ts).diff(DateTime(), unit);

/** The platform may know types that have no text here yet. */
const getLabel = (labels: Partial<Record<string, () => string>>, type: string): string =>
  labels[type]?.() ?? type;
