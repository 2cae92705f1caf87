import { ActivityIndicator, StyleSheet } from 'react-native';
import { lightColors } from '@/ui/theme/lightColors';

/** Fills a screen until there is something to show. */
export const ScreenSpinner = () => (
  <ActivityIndicator color={lightColors.spinner} style={styles.spinner} />
);

const styles = StyleSheet.create({ spinner: { flex: 1 } });
