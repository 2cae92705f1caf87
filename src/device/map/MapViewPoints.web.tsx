import { useEffect, useId, useMemo, useRef } from 'react';
import type { ShapeLayer } from './browser/BrowserMap';
import { useBrowserMap } from './browser/MapContext';
import { takePicture } from './browser/takePicture';
import { toFeature } from './browser/toFeature';
import { useShapes } from './browser/useShapes';
import type { MapViewPointsProps } from './MapView.types';

/** The view is drawn once, out of sight; the map repeats its picture. */
export const MapViewPoints = ({ points, children }: MapViewPointsProps) => {
  const id = useId();
  const map = useBrowserMap();
  const view = useRef<HTMLDivElement>(null);

  const layers = useMemo(
    (): ShapeLayer[] => [
      {
        id,
        source: id,
        type: 'symbol',
        layout: {
          'icon-image': id,
          'icon-anchor': 'bottom',
          'icon-allow-overlap': true,
          'icon-ignore-placement': true,
        },
      },
    ],
    [id],
  );
  const features = useMemo(
    () => points.map(({ coordinate }) => toFeature.point(coordinate)),
    [points],
  );
  useShapes('point', layers, features);

  useEffect(() => {
    const element = view.current!;
    // It has no size while another screen hides the map.
    const observer = new ResizeObserver(() => {
      if (element.offsetWidth === 0) return;
      observer.disconnect();
      void takePicture(element).then((picture) =>
        map.addPicture(id, () => picture, window.devicePixelRatio),
      );
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, [map, id]);

  return (
    <div ref={view} style={{ position: 'absolute', opacity: 0, pointerEvents: 'none' }}>
      {children}
    </div>
  );
};
