import { useId, useMemo } from 'react';
import type { ShapeLayer } from './browser/BrowserMap';
import { drawDot } from './browser/drawDot';
import { useBrowserMap } from './browser/MapContext';
import { toFeature } from './browser/toFeature';
import { useShapes } from './browser/useShapes';
import type { MapViewPolylineProps } from './MapView.types';

const DOT_DENSITY = 2;

export const MapViewPolyline = ({
  coordinates,
  strokeWidth = 1,
  strokeColor = '#000000',
  lineDashPattern,
  lineCap = 'round',
}: MapViewPolylineProps) => {
  const id = useId();
  const map = useBrowserMap();
  const [dash, gap = 0] = lineDashPattern ?? [];

  const layers = useMemo((): ShapeLayer[] => {
    if (dash === 0 && lineCap === 'round') {
      // The library's own dashes are stretched with the zoom, and dots would be no dots.
      const dot = `dot ${strokeColor} ${strokeWidth}`;
      map.addPicture(dot, () => drawDot(strokeColor, strokeWidth, DOT_DENSITY), DOT_DENSITY);
      const placing = {
        'symbol-placement': 'line',
        'symbol-spacing': strokeWidth + gap,
        'icon-image': dot,
        'icon-allow-overlap': true,
        'icon-ignore-placement': true,
      } as const;
      return [{ id, source: id, type: 'symbol', layout: placing }];
    }

    const dashes = dash !== undefined && [dash / strokeWidth, gap / strokeWidth];
    const paint = {
      'line-color': strokeColor,
      'line-width': strokeWidth,
      ...(dashes && { 'line-dasharray': dashes }),
    };
    const layout = { 'line-cap': lineCap, 'line-join': 'round' } as const;
    return [{ id, source: id, type: 'line', layout, paint }];
  }, [id, map, strokeWidth, strokeColor, lineCap, dash, gap]);
  const features = useMemo(() => [toFeature.line(coordinates)], [coordinates]);

  useShapes('line', layers, features);
  return null;
};
