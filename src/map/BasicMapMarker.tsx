import { StyleSheet, View } from 'react-native';
import { WebColors } from '@/ui/theme/WebColors';

export const BASIC_MAP_MARKER_SIZE = 16;

/** The marker of places that have no pin: a ring in the given colour. */
export const BasicMapMarker = ({ color = WebColors.contentPrimary }: { color?: string }) => (
  <View style={[styles.ring, { borderColor: color }]} />
);

const styles = StyleSheet.create({
  ring: {
    width: BASIC_MAP_MARKER_SIZE,
    height: BASIC_MAP_MARKER_SIZE,
    borderRadius: BASIC_MAP_MARKER_SIZE / 2,
    borderWidth: 5.5,
    backgroundColor: WebColors.backgroundPrimary,
  },
});
