import type { MapCoordinate } from '@/device/map/MapView.types';
import { buildPoint } from '@/domain/geography/buildPoint';
import { Geography } from '@/domain/geography/Geography';
import type { Point } from '@/domain/records/Geometry';
import { geoJsonToCoords } from './coordinates';

// A label stands on the side of its marker that faces away from the nearest other marker.

const WINDS = [
  ...['N', 'NNE', 'NE', 'ENE', 'E', 'ESE', 'SE', 'SSE'],
  ...['S', 'SSW', 'SW', 'WSW', 'W', 'WNW', 'NW', 'NNW'],
];
const LABEL_GAP = 6.4;

/** Sorts the list, nearest first. The bearing runs clockwise from north. */
export function compassDirectionToClosestLocation(
  from: MapCoordinate,
  coordinates: MapCoordinate[],
) {
  const start = toPoint(from);
  coordinates.sort(
    (one, other) =>
      Geography.distance(start, toPoint(one)) - Geography.distance(start, toPoint(other)),
  );
  const [closest = from] = coordinates;
  const bearing = ((Geography.bearing(start, toPoint(closest)) ?? 0) + 360) % 360;
  return {
    rough: WINDS[(Math.round(bearing / 90) % 4) * 4],
    exact: WINDS[Math.round(bearing / 22.5) % 16],
    bearing,
  };
}

export const getCenterOffsetForMarker = (
  others: MapCoordinate[],
  location: Point,
  horizontalOffset: number,
) =>
  ({
    east: { x: -horizontalOffset, y: 35 },
    south: { x: -horizontalOffset, y: -35 },
    west: { x: horizontalOffset, y: -35 },
    north: { x: horizontalOffset, y: 35 },
  })[getQuadrant(others, location)];

export function getAnchorForMarker(others: MapCoordinate[], location: Point, labelWidth: number) {
  const gap = LABEL_GAP / labelWidth;
  return {
    east: { x: 1 + gap, y: -0.3 },
    south: { x: 1 + gap, y: 1.3 },
    west: { x: -gap, y: 1.3 },
    north: { x: -gap, y: -0.3 },
  }[getQuadrant(others, location)];
}

function getQuadrant(coordinates: MapCoordinate[], location: Point) {
  const here = geoJsonToCoords(location);
  const others = coordinates.filter(
    ({ latitude, longitude }) => latitude !== here.latitude || longitude !== here.longitude,
  );
  if (others.length === 0) return 'north';

  const { bearing } = compassDirectionToClosestLocation(here, others);
  return (['east', 'south', 'west', 'north'] as const)[Math.floor(bearing / 90)] ?? 'north';
}

const toPoint = ({ latitude, longitude }: MapCoordinate) => buildPoint(longitude, latitude);
