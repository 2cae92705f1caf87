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
export const findNearestOnRoute = (vehicle?: Position, route?: LineString | null) =>
  vehicle && route && route.coordinates.length > 0
    ? Geography.nearestPointOnLine(route, buildPoint(...vehicle))
    : null;

/** Stands in for a route that isn't known. */
export function drawRouteAsArc(trip: TripFields | null): LineString | null {
  const from = trip?.scheduledPickupLocation ?? trip?.requestedPickupLocation;
  const to = trip?.scheduledDropoffLocation ?? trip?.requestedDropoffLocation;
  return from && to ? ArcBuilder.buildArc(from, to) : null;
}
