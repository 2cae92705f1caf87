import { observer } from 'mobx-react-lite';
import type { StyleProp, ViewStyle } from 'react-native';
import { LocationStore } from '@/app/location/LocationStore';
import { st } from '@/app/texts/st';
import { RoundButton } from '@/ui/map-controls/RoundButton';
import type { MapRef } from './MapRef';
import { getLatitudeLongitudeDelta, isNativeMapRef } from './regions';

interface Props {
  styles?: StyleProp<ViewStyle>;
  mapRef: MapRef;
  latitudeDelta?: number;
}

/** Shows the rider's surroundings. Absent while nobody knows where that is. */
export const CurrentLocationButton = observer(({ styles, mapRef, latitudeDelta }: Props) => {
  if (!LocationStore.getCurrentLocationWithPermission()) return null;

  const handlePress = () => {
    const coords = LocationStore.getCurrentLocationWithPermission()?.coords;
    if (!coords || !isNativeMapRef(mapRef.current)) return;
    const { latitude, longitude } = coords;
    mapRef.current.animateToRegion({
      latitude,
      longitude,
      ...getLatitudeLongitudeDelta(latitudeDelta),
    });
  };

  return (
    <RoundButton
      testID="homeUserButton"
      icon="location-crosshairs"
      accessibilityLabel={st.components.centerLocationButton.accessabilityLabel()}
      onPress={handlePress}
      style={styles}
    />
  );
});
