import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '@/ui/fields/ProgressBar';
import { lightColors } from '@/ui/theme/lightColors';

/** How far the rider is on the way from the review to the tip. */
export const TipProgressBar = ({ firstStep = false }: { firstStep?: boolean }) => (
  <View style={styles.row}>
    <ProgressBar
      progressPercent={firstStep ? 50 : 100}
      backgroundColor={lightColors.backgroundTertiary}
      barColor={lightColors.interactivePrimary}
      barHeight={4}
    />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', paddingBottom: 16 } });
