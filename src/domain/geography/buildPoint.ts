import { GeometryType } from '@/domain/enumerations/GeometryType';
import type { Point } from '@/domain/records/Geometry';

export const buildPoint = (longitude: number, latitude: number): Point => ({
  type: GeometryType.Point,
  coordinates: [longitude, latitude],
});
