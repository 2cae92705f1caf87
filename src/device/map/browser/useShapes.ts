import { useEffect } from 'react';
import type { Feature } from '@/domain/records/Geometry';
import type { ShapeKind, ShapeLayer } from './BrowserMap';
import { useBrowserMap } from './MapContext';

/**
 * Draws the features while the component is mounted. A new list is drawn anew, so hand over the
 * same one as long as nothing changes.
 */
export function useShapes(kind: ShapeKind, layers: ShapeLayer[], features: Feature[]): void {
  const map = useBrowserMap();

  useEffect(() => {
    map.addShapes(kind, layers);
    return () => map.removeShapes(layers);
  }, [map, kind, layers]);

  useEffect(() => {
    for (const source of new Set(layers.map((layer) => layer.source))) {
      map.setShapes(source, features);
    }
  }, [map, layers, features]);
}
