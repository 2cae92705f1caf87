import type { EstimateInput } from '@/app/booking/EstimateInput';
import type { ZoneEntry } from '@/app/services/ServiceStore';
import { GeometryType } from '@/domain/enumerations/GeometryType';
import { buildLineString } from '@/domain/geography/buildLineString';
import { Geography } from '@/domain/geography/Geography';
import type { Point } from '@/domain/records/Geometry';

interface Beginning {
  address: string;
  point: Point | null | undefined;
}

/** For the analytics: what became of the pickup, and how both ends lie to the zones. */
export function describeConfirmedPickup(
  initial: Beginning,
  { requestedPickupAddress, requestedPickupLocation, requestedDropoffLocation }: EstimateInput,
  zones: ReadonlyMap<string, ZoneEntry>,
) {
  const isPickupWithinZone = isWithinZone(requestedPickupLocation, zones);
  const isDropoffWithinZone = isWithinZone(requestedDropoffLocation, zones);
  return {
    initialOrigin: initial.address,
    confirmedOrigin: requestedPickupAddress,
    initialCoordinates: JSON.stringify(initial.point?.coordinates),
    confirmedCoordinates: JSON.stringify(requestedPickupLocation?.coordinates),
    movedPin: initial.address !== requestedPickupAddress,
    isPickupWithinZone,
    isDropoffWithinZone,
    pickupShortestDistanceToPolygonEdge: getDistanceToEdge(requestedPickupLocation, zones),
    dropoffShortestDistanceToPolygonEdge: getDistanceToEdge(requestedDropoffLocation, zones),
    isPickupAndDropoffWithinZone: isPickupWithinZone && isDropoffWithinZone,
  };
}

type Zones = ReadonlyMap<string, ZoneEntry>;

const isWithinZone = (point: Point | null | undefined, zones: Zones): boolean =>
  !!point && [...zones.values()].some(({ area }) => Geography.inside(point, area));

/** In kilometres, to two decimals, from inside as from outside. */
function getDistanceToEdge(point: Point | null | undefined, zones: Zones): number {
  const polygons = [...zones.values()].flatMap(({ area }) =>
    area.type === GeometryType.Polygon ? [area.coordinates] : area.coordinates,
  );
  const edges = polygons.flatMap(([edge]) => (edge ? [edge] : []));
  if (!point || edges.length === 0) return Number.MAX_SAFE_INTEGER;

  const metres = edges.map(
    (edge) => Geography.nearestPointOnLine(buildLineString(edge), point).distance,
  );
  return Math.round(Math.min(...metres) / 10) / 100;
}
