import { parseAccessibilityFeatureArrayToMap } from '@/app/booking/accessibilityFeatureCounts';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import { NOTHING_SCHEDULED } from '@/app/booking/ParseEstimateHelper';
import { RequestHelper } from '@/app/rides/RequestHelper';
import { isOngoing } from '@/app/rides/requestStatuses';
import { st } from '@/app/texts/st';
import { LegMode } from '@/domain/enumerations/LegMode';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Journey, JourneyLeg, OnDemandLeg, TransitLeg } from '@/domain/records/Journey';
import { Time } from '@/domain/time/Time';
import { MINUTE } from '@/domain/time/units';

export const MODE_ICON_SIZE_PX = 16;
export const MODE_FONT_SIZE_PT = 14;
export const SHOW_LATEST_TIME_THRESHOLD_MINS = 5;

export const TagSize = { Full: 'full', Compact: 'compact' } as const;
export type TagSize = (typeof TagSize)[keyof typeof TagSize];

const LONGEST_SHORT_WALK_MINS = 2;

const MODE_ICONS = {
  train: 'subway',
  tram: 'train',
  walk: 'walking',
  onDemand: 'car',
  bus: 'bus',
} as const satisfies Record<LegMode, string>;

/** The name of a glyph. A mode that isn't known here yet looks like a bus. */
export const getModeIcon = (mode: LegMode) => MODE_ICONS[mode] ?? MODE_ICONS.bus;

export const getModeLabel = (mode: LegMode): string => st.enums.transitModes[mode]?.() ?? '';

/** Names a walk by its minutes, any other leg by what riders look for. */
export function getRouteName(leg: JourneyLeg): string {
  if (leg.mode === LegMode.Walk) return String(Math.ceil(leg.duration));
  if (leg.mode === LegMode.OnDemand) return leg.serviceName;
  return leg.routeShortName || leg.routeLongName || '';
}

export const getMinRouteNameTagWidth = (): number => 58;

export function getTagSize(width: number, availableWidth: number, leg: JourneyLeg): TagSize {
  const isLongNameSqueezed =
    width < getMinRouteNameTagWidth() &&
    'routeShortName' in leg &&
    (leg.routeShortName?.length ?? 0) > 3;
  return isLongNameSqueezed || width > availableWidth ? TagSize.Compact : TagSize.Full;
}

export const removeShortDistanceLegs = (legs: readonly JourneyLeg[]): JourneyLeg[] =>
  legs.filter((leg) => leg.mode !== LegMode.Walk || leg.duration > LONGEST_SHORT_WALK_MINS);

export const isWalkingOnlyJourney = ({ legs }: Pick<Journey, 'legs'>): boolean =>
  legs.length === 1 && legs[0]?.mode === LegMode.Walk;

/** Riders needn't hear of a latest time that is about the same. */
export const shouldShowLatest = (expectedTs: number, latestTs?: number | null): boolean =>
  !!latestTs && latestTs - expectedTs > SHOW_LATEST_TIME_THRESHOLD_MINS * MINUTE;

export const getDuration = ({
  scheduledStartTs,
  scheduledEndTs,
}: Pick<Journey, 'scheduledStartTs' | 'scheduledEndTs'>): number =>
  scheduledEndTs - scheduledStartTs;

/** How the ride of a journey under way stands. Empty before a vehicle is on its way. */
export const getStatusText = (leg: OnDemandLeg): string => RequestHelper.getVehicleStatusText(leg);

/** Whether the leg is one by bus, tram or train. */
export const isTransitLeg = (leg: JourneyLeg): leg is TransitLeg =>
  leg.mode !== LegMode.Walk && leg.mode !== LegMode.OnDemand;

/** Whether the journey can't be made any more. A walk or a ride can begin at any time. */
export function hasBusLeft({ legs }: Pick<Journey, 'legs'>): boolean {
  const bus = legs.find(isTransitLeg);
  return !!bus && bus.startTs < Time.getNowTs();
}

export const isOnDemandLeg = (leg: JourneyLeg): leg is OnDemandLeg => leg.mode === LegMode.OnDemand;

export const getFirstDemandLeg = ({ legs }: Pick<Journey, 'legs'>): OnDemandLeg | undefined =>
  legs.find(isOnDemandLeg);

const FAILURE_TEXTS: Partial<Record<RequestStatus, () => string>> = {
  [RequestStatus.NoDriversAvailable]: () => st.request.noDriversAvailable(),
  [RequestStatus.Cancelled]: () => st.request.rideCancelled(),
};

/** Why the ride of a booked journey won't take place. Empty while it may. */
export const getLegFailure = ({ status }: Pick<OnDemandLeg, 'status'>): string =>
  (status && FAILURE_TEXTS[status]?.()) ?? '';

/** Why a booked journey can't be made as planned: one of its rides won't take place. Else empty. */
export const getJourneyFailure = ({ legs }: Pick<Journey, 'legs'>): string =>
  legs.filter(isOnDemandLeg).map(getLegFailure).find(Boolean) ?? '';

/** What is left of a booked journey after its last ride; nothing before that. */
export function getLegsAfterRides({ legs }: Pick<Journey, 'legs'>): JourneyLeg[] {
  const rides = legs.filter(isOnDemandLeg);
  const lastRide = rides.at(-1);
  const areOver = rides.every(({ status }) => status && !isOngoing({ status }));
  return areOver && lastRide?.status === RequestStatus.Completed
    ? legs.slice(legs.indexOf(lastRide) + 1)
    : [];
}

/** What to ask a fare for: the leg's own trip, paid as given. */
export const getEstimateQueryForLeg = (
  leg: OnDemandLeg,
  { paymentMethodId, paymentMethodTypeId }: EstimateInput,
): EstimateInput => ({
  requestedPickupAddress: leg.requestedPickupAddress,
  requestedDropoffAddress: leg.requestedDropoffAddress,
  requestedPickupLocation: leg.requestedPickupLocation,
  requestedDropoffLocation: leg.requestedDropoffLocation,
  riders: leg.riders,
  numRiders: leg.numRiders,
  accessibilityFeatures: parseAccessibilityFeatureArrayToMap(leg.accessibilityFeatures),
  paymentMethodId,
  paymentMethodTypeId,
  requestedPickupTs: leg.requestedPickupTs,
  requestedDropoffTs: null,
  ...NOTHING_SCHEDULED,
});
