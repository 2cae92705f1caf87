import type { MapCoordinate } from '@/device/map/MapView.types';
import { LegMode } from '@/domain/enumerations/LegMode';
import { ArcBuilder } from '@/domain/geography/ArcBuilder';
import { buildPoint } from '@/domain/geography/buildPoint';
import { PolylineUtils } from '@/domain/geography/PolylineUtils';
import type { LineString, Point } from '@/domain/records/Geometry';
import type { Journey, JourneyLeg, TransitLeg, WalkLeg } from '@/domain/records/Journey';
import { colors } from '@/ui/theme/colors';
import { geoJsonToCoords, lineStringToCoords } from './coordinates';
import type { MappableTrip } from './MappableTrip';
import type { WalkingPolylineInfo } from './WalkingPolylineInfo';

export type DrawnJourney = Pick<
  Journey,
  'id' | 'legs' | 'requestedStartLocation' | 'requestedEndLocation'
>;

/** A journey in the shape of a trip, for its markers and the camera. */
export interface SimpleJourneyRoute extends MappableTrip {
  isWalkingOnlyJourney: boolean;
}

export function buildSimpleJourneyRoute(journey: DrawnJourney): SimpleJourneyRoute {
  const { legs, requestedStartLocation, requestedEndLocation } = journey;
  const isWalkingOnlyJourney = legs.length === 1 && legs[0]?.mode === LegMode.Walk;
  const [start, end] = [getWalkingStartInfo(journey), getWalkingEndInfo(journey)];
  return {
    requestedPickupLocation: buildPoint(...requestedStartLocation.coordinates),
    requestedDropoffLocation: buildPoint(...requestedEndLocation.coordinates),
    scheduledPickupLocation: isWalkingOnlyJourney
      ? null
      : findStop(getJourneyStartLocation(journey)),
    scheduledDropoffLocation: isWalkingOnlyJourney
      ? null
      : findStop(getJourneyEndLocation(journey)),
    pickupWalkingDuration: start.duration,
    pickupWalkingPolyline: start.polyline,
    dropoffWalkingDuration: end.duration,
    dropoffWalkingPolyline: end.polyline,
    isWalkingOnlyJourney,
  };
}

/** Where the rider gets on and off. Some of it may lie off the way from start to end. */
export const getStopCoordinates = ({ legs }: DrawnJourney): MapCoordinate[] =>
  legs
    .flatMap((leg) => {
      if (leg.mode === LegMode.Walk) return [];
      return leg.mode === LegMode.OnDemand
        ? [leg.requestedPickupLocation, leg.requestedDropoffLocation]
        : [findStop(leg.pickupLocation), findStop(leg.dropoffLocation)];
    })
    .filter((stop) => stop !== null)
    .map(geoJsonToCoords);

/** Where the ride begins. */
export function getJourneyStartLocation({ legs, requestedStartLocation }: DrawnJourney): Point {
  const [first, second] = legs;
  const ride = first?.mode === LegMode.Walk ? second : first;
  if (!ride || ride.mode === LegMode.Walk) {
    throw new Error('Error getting start location for journey');
  }
  if (ride.mode === LegMode.OnDemand) {
    return ride.scheduledPickupLocation ?? ride.requestedPickupLocation;
  }
  return ride === first ? ride.pickupLocation : requestedStartLocation;
}

/** Where the ride ends. */
export function getJourneyEndLocation({ legs }: DrawnJourney): Point {
  const last = legs.at(-1);
  const ride = last?.mode === LegMode.Walk ? legs.at(-2) : last;
  if (!ride || ride.mode === LegMode.Walk) {
    throw new Error('Error getting end location for journey');
  }
  return ride.mode === LegMode.OnDemand
    ? (ride.scheduledDropoffLocation ?? ride.requestedDropoffLocation)
    : ride.dropoffLocation;
}

export const getWalkingStartInfo = ({ legs }: DrawnJourney) => getWalk(legs[0]);

export const getWalkingEndInfo = ({ legs }: DrawnJourney) => getWalk(legs.at(-1));

export const getRouteColour = (routeColor?: string | null): string =>
  routeColor ? `#${routeColor}` : colors.blueAlt50;

export const getRouteTextColour = (routeTextColor?: string | null): string =>
  routeTextColor ? `#${routeTextColor}` : colors.white;

/** Begins and ends at the stops, so that the line reaches their markers. */
export function getTransitPolylineCoordinates(leg: TransitLeg): MapCoordinate[] {
  const [from, to] = [findStop(leg.pickupLocation), findStop(leg.dropoffLocation)];
  if (!leg.polyline) return from && to ? createDefaultPolylineArc(from, to) : [];
  return [
    ...(from ? [geoJsonToCoords(from)] : []),
    ...getPolyline(leg.polyline),
    ...(to ? [geoJsonToCoords(to)] : []),
  ];
}

export const getPolyline = (encoded: string): MapCoordinate[] =>
  lineStringToCoords(PolylineUtils.decodePolyline(encoded));

export const createDefaultPolylineArc = (from: Point, to: Point): MapCoordinate[] =>
  lineStringToCoords(ArcBuilder.buildArc(from, to));

export function mapWalkingLegToWalkingInfo(leg: WalkLeg): WalkingPolylineInfo {
  const line = PolylineUtils.decodePolyline(leg.polyline);
  const [start, end] = [line.coordinates[0], line.coordinates.at(-1)];
  if (!start || !end) throw new Error('walking polyline was empty');
  return {
    startLocation: buildPoint(...start),
    endLocation: buildPoint(...end),
    walkingDuration: leg.duration,
    walkingPolyline: lineStringToCoords(line),
    hasRadius: false,
  };
}

/** A leg without a stop has the point 0, 0 in its place, in the sea off Africa. */
export const findStop = (stop: Point | null | undefined): Point | null =>
  stop?.coordinates.some((degrees) => degrees !== 0) ? stop : null;

const getWalk = (leg: JourneyLeg | undefined): { duration: number; polyline: LineString | null } =>
  leg?.mode === LegMode.Walk
    ? { duration: leg.duration, polyline: PolylineUtils.decodePolyline(leg.polyline) }
    : { duration: 0, polyline: null };
