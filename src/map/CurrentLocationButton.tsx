import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { Dimensions, type StyleProp, View, type ViewStyle } from 'react-native';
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

/** Shows the rider's surroundings, above what lies below the button. Absent while nobody knows where that is. */
export const CurrentLocationButton = observer(({ styles, mapRef, latitudeDelta }: Props) => {
  const place = useRef<View>(null);
  if (!LocationStore.getCurrentLocationWithPermission()) return null;

  const handlePress = () => {
    const coords = LocationStore.getCurrentLocationWithPermission()?.coords;
    if (!coords || !isNativeMapRef(mapRef.current)) return;
    const { latitude, longitude } = coords;
    const region = { latitude, longitude, ...getLatitudeLongitudeDelta(latitudeDelta) };
    mapRef.current.animateToRegion(region, undefined, getHeightBelow(place.current));
  };

  return (
    <View ref={place} style={styles}>
      <RoundButton
        testID="homeUserButton"
        icon="location-crosshairs"
        accessibilityLabel={st.components.centerLocationButton.accessabilityLabel()}
        onPress={handlePress}
      />
    </View>
  );
});

const getHeightBelow = (view: View | null): number | undefined =>
  view ? Dimensions.get('window').height - view.getBoundingClientRect().bottom : undefined;
