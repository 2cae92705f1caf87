/*
 * Wraps MapView with the app's defaults, an optional pin at the centre and a start region that is
 * fixed at the first render. Children and region changes wait until the map reports that it is
 * ready. While the map moves, the region goes into an observable box that only the pin reads. A
 * touch anywhere on the map sets the shared camera mode to idle before the map handles it.
 */
import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EdgePadding, MapRegion } from '@/device/map/MapView.types';
import { MapView } from '@/device/map/MapView';
import { MapViewMarker } from '@/device/map/MapViewMarker';
import { ActiveRequestCameraStore } from './ActiveRequestCameraStore';
import { CameraMode } from './CameraMode';
import type { MapRef } from './MapRef';
import { getLatitudeLongitudeDelta } from './regions';

interface Props {
  /** Where the map opens. Both or neither. */
  latitude?: number | null;
  longitude?: number | null;
  latitudeDelta?: number;
  mapRef?: MapRef;
  isLocationPermissionGranted?: boolean;
  /**
   * Takes effect only together with isLocationPermissionGranted.
   */
  showUserLocation?: boolean;
  /**
   * Stops zooming and scrolling. Rotation stays on.
   */
  disableMovement?: boolean;
  mapPadding?: EdgePadding;
  showMapCenterPin?: boolean;
  /** Many times a second while the map moves. */
  onRegionChange?: (region: MapRegion) => void;
  /**
   * Passed straight to the map, so unlike onRegionChange it can be called before the map is ready.
   */
  onRegionChangeComplete?: (region: MapRegion) => void;
  onPanDrag?: () => void;
  /**
   * Mounted only once the map is ready.
   */
  children?: ReactNode;
}

/** The one way in which the app shows a map. It fills its parent. */
export const Map = observer(
  ({
    latitude,
    longitude,
    latitudeDelta,
    mapRef,
    isLocationPermissionGranted = false,
    showUserLocation = true,
    disableMovement = false,
    mapPadding,
    showMapCenterPin = false,
    onRegionChange,
    onRegionChangeComplete,
    onPanDrag,
    children,
  }: Props) => {
    const [isReady, setIsReady] = useState(false);
    // Computed once, so later changes of these props don't move the map. Both numbers must be
    // present and other than zero: latitude 49 alone opens at DEFAULT_CENTER.
    const [initialRegion] = useState(() => ({
      ...(latitude && longitude ? { latitude, longitude } : DEFAULT_CENTER),
      ...getLatitudeLongitudeDelta(latitudeDelta),
    }));
    // Only the pin is drawn anew while the map moves.
    const [region] = useState(() => observable.box<MapRegion>(initialRegion, { deep: false }));

    // Changes that come before the map is ready are dropped, both for the caller and for the pin.
    const handleRegionChange = (changed: MapRegion) => {
      if (!isReady) return;
      onRegionChange?.(changed);
      runInAction(() => region.set(changed));
    };

    return (
      <View style={StyleSheet.absoluteFill} onStartShouldSetResponderCapture={handBackCamera}>
        <MapView
          ref={mapRef}
          testID="map"
          initialRegion={initialRegion}
          zoomEnabled={!disableMovement}
          scrollEnabled={!disableMovement}
          rotateEnabled
          pitchEnabled={false}
          showsUserLocation={isLocationPermissionGranted && showUserLocation}
          mapPadding={mapPadding}
          onMapReady={() => setIsReady(true)}
          onRegionChange={handleRegionChange}
          onRegionChangeComplete={onRegionChangeComplete}
          onPanDrag={onPanDrag}
        >
          {showMapCenterPin && <CenterPin region={region} />}
          {isReady && children}
        </MapView>
      </View>
    );
  },
);

const DEFAULT_CENTER = { latitude: 32.870778, longitude: -96.982711 };

/**
 * Gets the box and not its value. If Map called get() itself, it would render with all its
 * children on every move.
 */
const CenterPin = observer(({ region }: { region: { get(): MapRegion } }) => (
  <MapViewMarker testID="map-center-pin" flat coordinate={region.get()} />
));

/**
 * A touch ends the automatic camera, so that riders can look where they want. The map gets the
 * touch, too.
 */
const handBackCamera = (): boolean => {
  // Writes only on a real change, so touches on an idle map leave the store alone.
  if (ActiveRequestCameraStore.cameraMode !== CameraMode.Idle) {
    ActiveRequestCameraStore.setCameraMode(CameraMode.Idle);
  }
  // True would make the outer View the responder and keep the touch from the map.
  return false;
};
