import type { FavoriteLocationType } from '@/domain/enumerations/FavoriteLocationType';
import type { Point } from './Geometry';

export type FavoriteLocation = {
  id: string;
  type: FavoriteLocationType;
  name?: string;
  address?: string;
  location: Point;
  locationNotes?: string;
};
