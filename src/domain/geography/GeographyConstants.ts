import { buildPolygon } from './buildPolygon';

export const GeographyConstants = {
  /** The world but for one degree at the poles and at the antimeridian. */
  GLOBAL_POLYGON: buildPolygon([
    [
      [-179, 89],
      [179, 89],
      [179, -89],
      [-179, -89],
      [-179, 89],
    ],
  ]),
};
