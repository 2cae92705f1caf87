import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import NativeMapView from 'react-native-maps';
import { Camera } from './Camera';
import type { MapHandle, MapViewProps } from './MapView.types';

/** Fills its parent. */
export const MapView = ({ ref, onMapReady, ...props }: MapViewProps) => {
  const map = useRef<NativeMapView>(null);
  const [camera] = useState(() => new Camera());
  useImperativeHandle(ref, () => camera, [camera]);

  return (
    <NativeMapView
      ref={map}
      style={StyleSheet.absoluteFill}
      userInterfaceStyle="light"
      showsCompass={false}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      zoomControlEnabled={false}
      moveOnMarkerPress={false}
      {...props}
      onLayout={({ nativeEvent }) => camera.setSize(nativeEvent.layout)}
      onMapReady={() => {
        if (map.current) camera.attach(toHandle(map.current));
        onMapReady?.();
      }}
    />
  );
};

const toHandle = (map: NativeMapView): MapHandle => ({
  getCamera: async () => {
    // Apple's map alone tells no zoom.
    const { zoom = 0, ...camera } = await map.getCamera();
    return { ...camera, zoom };
  },
  animateCamera: (camera, options) => map.animateCamera(camera, options),
  animateToRegion: (region, duration) => map.animateToRegion(region, duration),
  fitToCoordinates: (coordinates, options) => map.fitToCoordinates(coordinates, options),
});
