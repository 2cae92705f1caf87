import type { Polygon } from '@/domain/records/Geometry';

/** One shape to draw. */
export interface ZoneOutline {
  id: string;
  area: Polygon;
}
