import { ActivityIndicator, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { colors } from '@/ui/theme/colors';

export const StripeSessionLoadingIndicator = () => (
  <SafeAreaView style={styles.area}>
    <ActivityIndicator size="small" color={colors.black} />
  </SafeAreaView>
);

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
