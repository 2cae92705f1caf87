import type { Point } from './Geometry';

export type Stop = {
  id: string;
  zoneId: string;
  code: string;
  name: string | null;
  description: string | null;
  location: Point;
};
