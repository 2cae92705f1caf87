import { GeometryType } from '@/domain/enumerations/GeometryType';
import type { LineString, Position } from '@/domain/records/Geometry';

export const buildLineString = (coordinates: Position[]): LineString => ({
  type: GeometryType.LineString,
  coordinates,
});
