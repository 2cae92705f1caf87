import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { locationService } from '@/device/locationService';
import type { MapCoordinate } from '../MapView.types';
import { MapViewMarker } from '../MapViewMarker';

/** The phone's map draws the rider's position by itself. */
export const UserLocation = () => {
  const [position, setPosition] = useState<MapCoordinate | null>(null);

  useEffect(() => {
    const watch = locationService.watchPosition(({ coords }) => setPosition(coords));
    return () => void watch.then(({ remove }) => remove());
  }, []);

  return position ? (
    <MapViewMarker testID="userLocation" coordinate={position} anchor={{ x: 0.5, y: 0.5 }}>
      <View style={styles.dot} />
    </MapViewMarker>
  ) : null;
};

const styles = StyleSheet.create({
  dot: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 3,
    borderColor: '#ffffff',
    backgroundColor: '#1a73e8',
    boxShadow: '0 0 0 10px rgba(26, 115, 232, 0.15), 0 1px 4px rgba(0, 0, 0, 0.4)',
  },
});
