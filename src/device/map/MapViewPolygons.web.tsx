import { useId, useMemo } from 'react';
import type { ShapeLayer } from './browser/BrowserMap';
import { toFeature } from './browser/toFeature';
import { useShapes } from './browser/useShapes';
import type { MapViewPolygonsProps } from './MapView.types';

export const MapViewPolygons = ({
  polygons,
  fillColor,
  strokeColor,
  strokeWidth,
}: MapViewPolygonsProps) => {
  const id = useId();
  const layers = useMemo((): ShapeLayer[] => {
    const line = { 'line-color': strokeColor, 'line-width': strokeWidth };
    return [
      { id: `${id}area`, source: id, type: 'fill', paint: { 'fill-color': fillColor } },
      { id: `${id}edge`, source: id, type: 'line', layout: { 'line-join': 'round' }, paint: line },
    ];
  }, [id, fillColor, strokeColor, strokeWidth]);
  const features = useMemo(
    () => polygons.map(({ coordinates }) => toFeature.polygon(coordinates)),
    [polygons],
  );

  useShapes('area', layers, features);
  return null;
};
