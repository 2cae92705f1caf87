/*
 * Turns zone outlines into coordinate lists and draws them together, again only when a prop
 * differs in a shallow comparison.
 */
import { compareShallow } from 'mobx';
import { memo, useMemo } from 'react';
import { MapViewPolygons } from '@/device/map/MapViewPolygons';
import { geoJsonPolygonToCoordList } from './coordinates';
import type { ZoneOutline } from './ZoneOutline';

interface Props {
  fillColor: string;
  strokeColor: string;
  strokeWidth: number;
  zones: readonly ZoneOutline[];
}

/** All zones as one piece, without their holes. */
export const Polygon = memo(({ zones, ...style }: Props) => {
  // Converted again only for another zones array. An area that gives no coordinates becomes an
  // empty list.
  const polygons = useMemo(
    () => zones.map(({ id, area }) => ({ id, coordinates: geoJsonPolygonToCoordList(area) ?? [] })),
    [zones],
  );
  return <MapViewPolygons polygons={polygons} {...style} />;
}, compareShallow);
Polygon.displayName = 'Polygon';
