import type { Marker } from 'maplibre-gl';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { useBrowserMap } from './browser/MapContext';
import { PlatformPin } from './browser/PlatformPin';
import type { MapCoordinate, MapViewMarkerProps } from './MapView.types';

const FOOT = { x: 0.5, y: 1 };

export const MapViewMarker = ({
  ref,
  testID,
  coordinate,
  anchor = FOOT,
  rotation = 0,
  flat = false,
  zIndex = 0,
  children = <PlatformPin />,
}: MapViewMarkerProps) => {
  const map = useBrowserMap();
  // Without a size of its own, so that it turns around the place it marks.
  const [element] = useState(() => document.createElement('div'));
  const marker = useRef<Marker>(null);
  const { latitude, longitude } = coordinate;

  const moveTo = (to: MapCoordinate) => marker.current?.setLngLat([to.longitude, to.latitude]);
  useImperativeHandle(ref, () => ({ moveTo }), []);

  const add = useEffectEvent(() => map.addMarker(coordinate, { element, anchor: 'top-left' }));
  useEffect(() => {
    const added = add();
    marker.current = added;
    return () => void added.remove();
  }, [map]);

  useEffect(() => void marker.current?.setLngLat([longitude, latitude]), [latitude, longitude]);
  useEffect(() => {
    const alignment = flat ? 'map' : 'viewport';
    const turned = marker.current?.setRotation(rotation).setRotationAlignment(alignment);
    if (turned) turned.getElement().style.zIndex = String(zIndex);
  }, [rotation, flat, zIndex]);

  return createPortal(
    <div
      data-testid={testID}
      style={{
        position: 'absolute',
        transform: `translate(${-100 * anchor.x}%, ${-100 * anchor.y}%)`,
      }}
    >
      {children}
    </div>,
    element,
  );
};
