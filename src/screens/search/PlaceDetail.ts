import type { Point } from '@/domain/records/Geometry';

export interface PlaceDetail {
  id: string;
  name: string | null;
  address: string | null;
  location: Point | null;
}
