import { StyleSheet, View } from 'react-native';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { colors } from '@/ui/theme/colors';
import { OUTER_CIRCLE_DIAMETER } from './legLayout';

/** Where the rider gets off. */
export const StopCircle = ({ outerColor }: { outerColor: string }) => (
  <Dot color={outerColor} size={OUTER_CIRCLE_DIAMETER} />
);

/** Where a ride goes on. */
export const EnrouteCircle = ({ outerColor }: { outerColor: string }) => (
  <Dot color={outerColor} size={OUTER_CIRCLE_DIAMETER / 2} />
);

/** The white disc keeps the bar from showing through the glyph. */
const Dot = ({ color, size }: { color: string; size: number }) => (
  <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}>
    <FontAwesomeIconWrapper icon={['fas', 'dot-circle']} size={size} color={color} />
  </View>
);

const styles = StyleSheet.create({ disc: { backgroundColor: colors.white, overflow: 'hidden' } });
