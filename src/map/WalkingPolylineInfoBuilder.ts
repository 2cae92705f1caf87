import { SlotType } from '@/domain/enumerations/SlotType';
import type { LineString, Point } from '@/domain/records/Geometry';
import { geoJsonToCoords, lineStringToCoords } from './coordinates';
import type { MappableTrip } from './MappableTrip';
import { MapMarkerHelper } from './MapMarkerHelper';
import type { WalkingPolylineInfo } from './WalkingPolylineInfo';

export class WalkingPolylineInfoBuilder {
  /** The walk to the pickup or from the drop-off, as far as the trip has one. */
  static build(
    trip: MappableTrip,
    slot: SlotType,
    isWalkingOnly = false,
  ): WalkingPolylineInfo | null {
    const { requestedPickupLocation: from, requestedDropoffLocation: to } = trip;
    const { pickupWalkingDuration, pickupWalkingPolyline } = trip;
    if (isWalkingOnly) {
      return toInfo(from, to, pickupWalkingDuration, toCoords(pickupWalkingPolyline));
    }

    if (slot === SlotType.Pickup) {
      const pickup = trip.scheduledPickupLocation;
      return toInfo(
        from,
        pickup,
        pickupWalkingDuration,
        toCoords(pickupWalkingPolyline, null, pickup),
        MapMarkerHelper.showPickupRadius(trip),
      );
    }
    if (slot === SlotType.Dropoff) {
      const dropoff = trip.scheduledDropoffLocation;
      const line = toCoords(trip.dropoffWalkingPolyline, dropoff);
      return toInfo(dropoff, to, trip.dropoffWalkingDuration, line);
    }
    return null;
  }
}

const toCoords = (line: LineString | null | undefined, first?: Point | null, last?: Point | null) =>
  line && [
    ...(first ? [geoJsonToCoords(first)] : []),
    ...lineStringToCoords(line),
    ...(last ? [geoJsonToCoords(last)] : []),
  ];

function toInfo(
  startLocation: Point | null,
  endLocation: Point | null,
  walkingDuration: number | null | undefined,
  walkingPolyline: ReturnType<typeof toCoords>,
  hasRadius = false,
): WalkingPolylineInfo | null {
  if (!startLocation || !endLocation || typeof walkingDuration !== 'number' || !walkingPolyline) {
    return null;
  }
  return { startLocation, endLocation, walkingDuration, walkingPolyline, hasRadius };
}
