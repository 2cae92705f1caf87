import { useId, useMemo } from 'react';
import type { ShapeLayer } from './browser/BrowserMap';
import { toFeature } from './browser/toFeature';
import { useShapes } from './browser/useShapes';
import type { MapViewPolylineProps } from './MapView.types';

export const MapViewPolyline = ({
  coordinates,
  strokeWidth = 1,
  strokeColor = '#000000',
  lineDashPattern,
  lineCap = 'round',
}: MapViewPolylineProps) => {
  const id = useId();
  const [dash, gap = 0] = lineDashPattern ?? [];

  const layers = useMemo((): ShapeLayer[] => {
    // Measured in widths of the line. A round dot is one wide, which the phone's gap leaves out.
    const dots =
      dash === undefined ? undefined : [dash, gap + (lineCap === 'round' ? strokeWidth : 0)];
    return [
      {
        id,
        source: id,
        type: 'line',
        layout: { 'line-cap': lineCap, 'line-join': 'round' },
        paint: {
          'line-color': strokeColor,
          'line-width': strokeWidth,
          ...(dots && { 'line-dasharray': dots.map((length) => length / strokeWidth) }),
        },
      },
    ];
  }, [id, strokeWidth, strokeColor, lineCap, dash, gap]);
  const features = useMemo(() => [toFeature.line(coordinates)], [coordinates]);

  useShapes('line', layers, features);
  return null;
};
