import { useEffect } from 'react';
import type { Feature } from '@/domain/records/Geometry';
import type { ShapeLayer } from './BrowserMap';
import { useBrowserMap } from './MapContext';

/** Draws the features while the component is mounted. Both lists must keep their identity. */
export function useShapes(layers: ShapeLayer[], features: Feature[]): void {
  const map = useBrowserMap();

  useEffect(() => {
    map.addShapes(layers);
    return () => map.removeShapes(layers);
  }, [map, layers]);

  useEffect(() => {
    for (const source of new Set(layers.map((layer) => layer.source))) {
      map.setShapes(source, features);
    }
  }, [map, layers, features]);
}
