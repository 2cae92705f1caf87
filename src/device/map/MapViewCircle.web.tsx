import { useMemo } from 'react';
import { buildPoint } from '@/domain/geography/buildPoint';
import { Geography } from '@/domain/geography/Geography';
import type { MapViewCircleProps } from './MapView.types';
import { MapViewPolygons } from './MapViewPolygons';

export const MapViewCircle = ({
  center: { latitude, longitude },
  radius,
  fillColor = 'transparent',
  strokeColor = '#000000',
  strokeWidth = 1,
}: MapViewCircleProps) => {
  const polygons = useMemo(() => {
    const [ring = []] = Geography.circle(buildPoint(longitude, latitude), radius).coordinates;
    return [{ id: 'circle', coordinates: ring.map(([x, y]) => ({ latitude: y, longitude: x })) }];
  }, [latitude, longitude, radius]);

  return <MapViewPolygons {...{ polygons, fillColor, strokeColor, strokeWidth }} />;
};
