import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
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
  /** A trip starts at the middle of this map: the place of an earlier stay in the app won't do. */
  setsStart?: boolean;
}

/** Shows the rider's surroundings, above what lies below the button. Absent while nobody knows where that is. */
export const CurrentLocationButton = observer((props: Props) => {
  const { styles, mapRef, latitudeDelta, setsStart = false } = props;
  const place = useRef<View>(null);
  const position = setsStart
    ? LocationStore.getFoundPosition()
    : LocationStore.getCurrentLocationWithPermission();

  // A phone that lies still may say nothing by itself.
  const isSought = setsStart && !position;
  useEffect(() => {
    if (isSought) void LocationStore.findPosition();
  }, [isSought]);

  if (!position) return null;

  const handlePress = () => {
    if (!isNativeMapRef(mapRef.current)) return;
    const { latitude, longitude } = position.coords;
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
