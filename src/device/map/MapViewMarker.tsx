import { useImperativeHandle, useRef } from 'react';
import { Marker, type MapMarker } from 'react-native-maps';
import type { MapViewMarkerProps } from './MapView.types';

export const MapViewMarker = ({ ref, ...props }: MapViewMarkerProps) => {
  const marker = useRef<MapMarker>(null);
  useImperativeHandle(
    ref,
    () => ({ moveTo: (coordinate) => marker.current?.setCoordinates(coordinate) }),
    [],
  );

  return <Marker ref={marker} {...props} />;
};
