import { ArcBuilder } from '@/domain/geography/ArcBuilder';
import { buildLineString } from '@/domain/geography/buildLineString';
import { buildPoint } from '@/domain/geography/buildPoint';
import { Geography } from '@/domain/geography/Geography';
import { PolylineUtils } from '@/domain/geography/PolylineUtils';
import type { LineString, Position } from '@/domain/records/Geometry';
import type { TripFields } from '@/domain/records/TripFields';

/** What is left of a route. It begins at the vertex at or behind the vehicle. */
export function trimRoute(route: LineString, vehicle?: Position): LineString {
  if (!vehicle || route.coordinates.length < 2) return route;

  const { index } = Geography.nearestPointOnLine(route, buildPoint(...vehicle));
  return index === 0 ? route : buildLineString(route.coordinates.slice(index));
}

export const decodeRoute = (encoded: string | undefined, vehicle?: Position): LineString | null =>
  encoded ? trimRoute(PolylineUtils.decodePolyline(encoded), vehicle) : null;

/** Where the route is nearest to the vehicle, and how many metres away. Null without a route. */
export function findNearestOnRoute(vehicle?: Position, route?: LineString | null) {
  const [start, ...rest] = route?.coordinates ?? [];
  if (!vehicle || !start) return null;

  // Of a route that the vehicle has driven to its end, that place alone is left. It takes two to
  // measure a line.
  const line = buildLineString([start, ...(rest.length > 0 ? rest : [start])]);
  return Geography.nearestPointOnLine(line, buildPoint(...vehicle));
}

/** Stands in for a route that isn't known. */
export function drawRouteAsArc(trip: TripFields | null): LineString | null {
  const from = trip?.scheduledPickupLocation ?? trip?.requestedPickupLocation;
  const to = trip?.scheduledDropoffLocation ?? trip?.requestedDropoffLocation;
  return from && to ? ArcBuilder.buildArc(from, to) : null;
}
