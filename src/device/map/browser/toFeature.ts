import type { Feature, Position } from '@/domain/records/Geometry';
import type { MapCoordinate } from '../MapView.types';

const toPosition = ({ latitude, longitude }: MapCoordinate): Position => [longitude, latitude];

export const toFeature = {
  line: (coordinates: MapCoordinate[]): Feature => ({
    type: 'Feature',
    properties: {},
    geometry: { type: 'LineString', coordinates: coordinates.map(toPosition) },
  }),
  polygon: (coordinates: MapCoordinate[]): Feature => ({
    type: 'Feature',
    properties: {},
    geometry: { type: 'Polygon', coordinates: [coordinates.map(toPosition)] },
  }),
  point: (coordinate: MapCoordinate): Feature => ({
    type: 'Feature',
    properties: {},
    geometry: { type: 'Point', coordinates: toPosition(coordinate) },
  }),
};
