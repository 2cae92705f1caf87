import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/colors';
import { WebColors } from '@/ui/theme/WebColors';

/** The radio circle of forms; the settings lists have a larger one of their own. */
export const RadioButton = ({ selected }: { selected: boolean }) => (
  <View style={[styles.circle, selected && styles.selectedCircle]}>
    {selected && <View style={styles.dot} />}
  </View>
);

const styles = StyleSheet.create({
  circle: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: WebColors.contentPrimary,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selectedCircle: { borderColor: colors.blue30 },
  dot: { width: 14, height: 14, borderRadius: 7, backgroundColor: colors.selectedBlue },
});
