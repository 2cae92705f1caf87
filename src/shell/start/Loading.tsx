import { ActivityIndicator, Image, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { WhitelabelHelper } from '@/screens/signin/WhitelabelHelper';
import { colors } from '@/ui/theme/colors';

export const Loading = () => (
  <SafeAreaView style={styles.screen}>
    <Image source={WhitelabelHelper.getLogoSource()} style={styles.logo} resizeMode="contain" />
    <ActivityIndicator size="small" color={colors.black} style={styles.indicator} />
  </SafeAreaView>
);

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: colors.white,
  },
  logo: { width: 250, height: 200, marginTop: 80 },
  indicator: { width: 27, height: 27, margin: 16, marginBottom: 80 },
});
