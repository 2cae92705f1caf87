import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { st } from '@/app/texts/st';
import { Text } from '@/ui/text/Text';

/** Shown when the card provider's page can't be loaded. */
export const ErrorView = () => (
  <SafeAreaView style={styles.area}>
    <Text variant="secondary" textCenter style={styles.text}>
      {st.errors.errorOccurred()}
    </Text>
  </SafeAreaView>
);

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { margin: 50 },
});
