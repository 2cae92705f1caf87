import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BrowserMap } from './browser/BrowserMap';
import { MapContext } from './browser/MapContext';
import { UserLocation } from './browser/UserLocation';
import { Camera } from './Camera';
import type { MapViewProps } from './MapView.types';

/** Fills its parent. */
export const MapView = ({ ref, testID, initialRegion, children, ...props }: MapViewProps) => {
  const { zoomEnabled, scrollEnabled, rotateEnabled, pitchEnabled, mapPadding } = props;
  const box = useRef<View>(null);
  const [camera] = useState(() => new Camera());
  const [map, setMap] = useState<BrowserMap | null>(null);
  // A map that opens behind another screen has no size yet, and couldn't be told what to show.
  const [hasRoom, setHasRoom] = useState(false);
  useImperativeHandle(ref, () => camera, [camera]);

  const handleMove = useEffectEvent((at: BrowserMap) => props.onRegionChange?.(at.getRegion()));
  const handleRest = useEffectEvent((at: BrowserMap) =>
    props.onRegionChangeComplete?.(at.getRegion()),
  );
  const handleDrag = useEffectEvent(() => props.onPanDrag?.());
  const handleReady = useEffectEvent((opened: BrowserMap) => {
    opened.resize();
    setMap(opened);
    props.onMapReady?.();
    // The phone's map reports where it rests once it has opened.
    props.onRegionChangeComplete?.(opened.getRegion());
    camera.attach(opened);
  });
  const open = useEffectEvent(
    (library: typeof import('maplibre-gl'), element: HTMLElement) =>
      new BrowserMap(library, element, initialRegion),
  );

  const handleLayout = (size: { width: number; height: number }) => {
    map?.resize();
    camera.setSize(size);
    if (size.width > 0 && size.height > 0) setHasRoom(true);
  };

  useEffect(() => {
    if (!hasRoom) return;
    let isGone = false;
    let map: BrowserMap | undefined;
    void import('maplibre-gl').then((library) => {
      if (isGone) return;
      // Another screen may have come before it, of which a layout tells nothing.
      const element = box.current as unknown as HTMLElement;
      if (element.clientHeight === 0) return setHasRoom(false);
      const opened = open(library, element);
      opened.on('load', () => handleReady(opened));
      opened.on('move', () => handleMove(opened));
      opened.on('moveend', () => handleRest(opened));
      opened.on('drag', () => handleDrag());
      map = opened;
    });
    return () => {
      isGone = true;
      map?.close();
    };
  }, [hasRoom, camera]);

  useEffect(() => {
    map?.setGestures({ zoomEnabled, scrollEnabled, rotateEnabled, pitchEnabled });
  }, [map, zoomEnabled, scrollEnabled, rotateEnabled, pitchEnabled]);

  useEffect(() => map?.setPadding(mapPadding ?? NO_PADDING), [map, mapPadding]);

  return (
    <View
      testID={testID}
      style={StyleSheet.absoluteFill}
      onLayout={({ nativeEvent }) => handleLayout(nativeEvent.layout)}
    >
      <View ref={box} style={StyleSheet.absoluteFill} />
      {map && (
        <MapContext value={map}>
          {children}
          {props.showsUserLocation && <UserLocation />}
        </MapContext>
      )}
    </View>
  );
};

const NO_PADDING = { top: 0, right: 0, bottom: 0, left: 0 };
