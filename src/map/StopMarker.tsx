import { StyleSheet, View } from 'react-native';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { WebColors } from '@/ui/theme/WebColors';

export const STOP_MARKER_SIZE = 32;

/** A pin with a bus in its head. */
export const StopMarker = () => (
  // The phone's map draws a marker as soon as its first own view has its size: this one comes last.
  <View collapsable={false} style={styles.pin}>
    <FontAwesomeIconWrapper
      icon="location-pin"
      size={STOP_MARKER_SIZE}
      color={WebColors.accentBluePrimary}
    />
    <FontAwesomeIconWrapper
      icon="car-bus"
      size={16}
      color={WebColors.contentInvertedPrimary}
      style={styles.bus}
    />
  </View>
);

const styles = StyleSheet.create({
  pin: { alignItems: 'center' },
  bus: { position: 'absolute', top: 4 },
});
