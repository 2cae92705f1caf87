import { Image, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { RetryButton } from '@/ui/buttons/RetryButton';
import { WhitelabelHelper } from '@/screens/signin/WhitelabelHelper';
import { colors } from '@/ui/theme/colors';

interface Props {
  handleRetryPress: () => Promise<void>;
  isLoading: boolean;
}

export const NoConnection = ({ handleRetryPress, isLoading }: Props) => (
  <SafeAreaView style={styles.screen}>
    <View style={styles.column}>
      <Image source={WhitelabelHelper.getLogoSource()} style={styles.logo} resizeMode="contain" />
      <View style={styles.block}>
        <RetryButton onRetryPress={handleRetryPress} isLoading={isLoading} />
      </View>
    </View>
  </SafeAreaView>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', paddingHorizontal: 16, backgroundColor: colors.white },
  column: { flex: 1, width: '100%', maxWidth: 500, alignItems: 'center' },
  logo: { width: 250, height: 200, marginTop: 80 },
  block: { flex: 1, width: '100%', justifyContent: 'flex-end', gap: 16, paddingVertical: 16 },
});
