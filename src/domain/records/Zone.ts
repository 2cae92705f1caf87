import type { ZoneDirection } from '@/domain/enumerations/ZoneDirection';
import type { MultiPolygon, Polygon } from './Geometry';

export type Zone = {
  id: string;
  serviceId: string;
  area: Polygon | MultiPolygon;
  direction: ZoneDirection;
  groupId?: string;
};
