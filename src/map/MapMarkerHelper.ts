/*
 * Decides which places of a trip get markers and which coordinates and padding the camera uses. It
 * keeps no state; the methods compute from the trip they are given. A pickup radius changes
 * several answers at once: the pickup place, the padding and the framed coordinates all depend on
 * showPickupRadius or on the radius itself.
 */
import type { EdgePadding, MapCoordinate } from '@/device/map/MapView.types';
import { LegMode } from '@/domain/enumerations/LegMode';
import { Geography } from '@/domain/geography/Geography';
import type { Point } from '@/domain/records/Geometry';
import type { JourneyLeg } from '@/domain/records/Journey';
import { COLLAPSED_CARD_HEIGHT } from '@/ui/map-controls/COLLAPSED_CARD_HEIGHT';
import { geoJsonPolygonToCoordList, geoJsonToCoords, lineStringToCoords } from './coordinates';
import type { MappableTrip } from './MappableTrip';
import { MarkerTypes } from './MarkerTypes';

/** Seconds. A shorter walk makes its two ends one place. */
export const MIN_WALKING_DURATION_SECONDS = 10;
export const MAP_FOOTER_HEIGHT = 60;
/** Metres. Closer points are one place. */
const OVERLAP_DISTANCE = 5;

/** Which places of a trip are marked, and how the camera frames them. */
export class MapMarkerHelper {
  /**
   * Tells whether two places are close enough to share a marker. A missing scheduled place or
   * duration counts as an overlap. Either limit is enough: a walk of 9 s overlaps at any distance,
   * and 4 m overlaps at any duration, but 10 s and 5 m are apart.
   */
  static doLocationsOverlap(
    requested: Point,
    scheduled: Point | null | undefined,
    walkingDuration: number | null | undefined,
  ): boolean {
    if (!scheduled || walkingDuration == null) return true;
    return (
      walkingDuration < MIN_WALKING_DURATION_SECONDS ||
      Geography.distance(requested, scheduled) < OVERLAP_DISTANCE
    );
  }

  /**
   * Compares the point with one end of the leg. A walk never overlaps. For a ride, EndMarker picks
   * the dropoff and other types the pickup, with the scheduled place before the requested one. For
   * transit, StartMarker picks the pickup and other types the dropoff.
   */
  static doesLegOverlapLocation(point: Point, leg: JourneyLeg, marker: MarkerTypes): boolean {
    const isAt = (end: Point) => Geography.distance(point, end) < OVERLAP_DISTANCE;
    if (leg.mode === LegMode.Walk) return false;
    if (leg.mode === LegMode.OnDemand) {
      return marker === MarkerTypes.EndMarker
        ? isAt(leg.scheduledDropoffLocation ?? leg.requestedDropoffLocation)
        : isAt(leg.scheduledPickupLocation ?? leg.requestedPickupLocation);
    }
    return isAt(marker === MarkerTypes.StartMarker ? leg.pickupLocation : leg.dropoffLocation);
  }

  /**
   * With a pickup area the side is 50, which makes the top 114 and adds 25 to the card's height
   * below. Otherwise, or without a trip, the side is 32, the top 96 and the addition 16.
   */
  static getEdgePadding(trip?: MappableTrip | null): EdgePadding {
    const side = trip && MapMarkerHelper.showPickupRadius(trip) ? 50 : 32;
    return { top: side + 64, right: side, bottom: COLLAPSED_CARD_HEIGHT + side / 2, left: side };
  }

  /**
   * An area is centred on the requested pickup, so the scheduled one counts only without a radius.
   */
  static getPickupLocation(trip: MappableTrip): Point {
    const { requestedPickupLocation, scheduledPickupLocation } = trip;
    if (MapMarkerHelper.showPickupRadius(trip)) return requestedPickupLocation;
    return scheduledPickupLocation ?? requestedPickupLocation;
  }

  static showEndLocation(trip: MappableTrip): boolean {
    return !MapMarkerHelper.doLocationsOverlap(
      trip.requestedDropoffLocation,
      trip.scheduledDropoffLocation,
      trip.dropoffWalkingDuration,
    );
  }

  static getDropoffLocation(trip: MappableTrip): Point {
    return trip.scheduledDropoffLocation ?? trip.requestedDropoffLocation;
  }

  /**
   * A radius of 0 counts as none, just like null.
   */
  static showPickupRadius(trip: MappableTrip): boolean {
    return !!trip.scheduledPickupRadius;
  }

  /** What the camera must show of a trip. */
  static getAllCoordinates(trip: MappableTrip): MapCoordinate[] {
    return [
      ...MapMarkerHelper.getPickupMarkerCoordinates(trip),
      ...MapMarkerHelper.getDropoffMarkerCoordinates(trip),
    ];
  }

  /**
   * Starts with the requested and scheduled pickup, then adds the edge of the area or, only when
   * there is no area, the walking line. Callers can rely on that order.
   */
  static getPickupMarkerCoordinates(trip: MappableTrip): MapCoordinate[] {
    const { requestedPickupLocation, scheduledPickupLocation, pickupWalkingPolyline } = trip;
    const coordinates = [requestedPickupLocation, scheduledPickupLocation]
      .filter((point) => !!point)
      .map(geoJsonToCoords);

    if (trip.scheduledPickupRadius) {
      const area = Geography.circle(requestedPickupLocation, trip.scheduledPickupRadius);
      coordinates.push(...(geoJsonPolygonToCoordList(area) ?? []));
    } else if (pickupWalkingPolyline) {
      coordinates.push(...lineStringToCoords(pickupWalkingPolyline));
    }

    // Keyed by the text of both numbers, so only exactly equal places merge. A walking line that
    // begins at the requested pickup adds that point no second time, and the first occurrence sets
    // the order.
    const byPlace = new Map(
      coordinates.map((place) => [`${place.latitude},${place.longitude}`, place]),
    );
    return [...byPlace.values()];
  }

  /**
   * Equal places aren't merged here, so a dropoff scheduled where it was requested appears twice.
   */
  static getDropoffMarkerCoordinates(trip: MappableTrip): MapCoordinate[] {
    return [trip.requestedDropoffLocation, trip.scheduledDropoffLocation]
      .filter((point) => !!point)
      .map(geoJsonToCoords);
  }

  /**
   * Moves upwards by a fifth of the radius: 100 gives y -20.
   */
  static getPickupPillCenterOffSet(radius: number): { x: number; y: number } {
    return { x: 0, y: -radius * MapMarkerHelper.getYAxisValue() };
  }

  static getYAxisValue(): number {
    return 0.2;
  }

  /**
   * Each number gets a space in front, the first one too: [4, 6] becomes " 4 6".
   */
  static getStringDashArray(lengths: number[]): string {
    return lengths.map((length) => ` ${length}`).join('');
  }

  static getPolylineStrokeWidth(): number {
    return 4;
  }
}
