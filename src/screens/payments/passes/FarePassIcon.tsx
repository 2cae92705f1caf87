import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/colors';

/** A card in miniature, for rows. */
export const FarePassIcon = ({ color }: { color: string }) => (
  <View style={[styles.card, { backgroundColor: color }]}>
    <View style={styles.stripe} />
  </View>
);

const styles = StyleSheet.create({
  card: { width: 18, height: 12, borderRadius: 2 },
  stripe: {
    position: 'absolute',
    top: 2,
    left: 2,
    width: 10,
    height: 2,
    borderRadius: 0.5,
    backgroundColor: colors.white,
  },
});
