import type { Polygon } from '@/domain/records/Geometry';

export interface ZoneOutline {
  id: string;
  area: Polygon;
}
