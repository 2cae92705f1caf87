import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/colors';

interface Props {
  minHeight?: number;
  color?: string;
}

/** The bar of a ride. It fills the height that its place leaves. */
export const LegLine = ({ minHeight, color = colors.blueAlt50 }: Props) => (
  <View style={[styles.bar, { minHeight: minHeight || 15, backgroundColor: color }]} />
);

const styles = StyleSheet.create({ bar: { flexGrow: 1, width: 8, opacity: 0.4 } });
