import type { MapCoordinate } from '@/device/map/MapView.types';
import { buildLineString } from '@/domain/geography/buildLineString';
import type { LineString, Point, Polygon, Position } from '@/domain/records/Geometry';

// GeoJSON puts the longitude first, the map names both.

export const geoJsonToCoords = ({ coordinates }: Point): MapCoordinate =>
  positionToCoords(coordinates);

export const lineStringToCoords = ({ coordinates }: LineString): MapCoordinate[] =>
  coordinates.map(positionToCoords);

export const coordinatesToLineString = (coordinates: MapCoordinate[]): LineString =>
  buildLineString(coordinates.map(({ latitude, longitude }) => [longitude, latitude]));

/** The outer ring. */
export const geoJsonPolygonToCoordList = ({
  coordinates: [ring],
}: Polygon): MapCoordinate[] | undefined => ring?.map(positionToCoords);

export const markersToCoordinates = (markers: { coordinate: Point }[]): MapCoordinate[] =>
  markers.map(({ coordinate }) => geoJsonToCoords(coordinate));

const positionToCoords = ([longitude, latitude]: Position): MapCoordinate => ({
  latitude,
  longitude,
});
