import { StyleSheet } from 'react-native';
import { colors } from '@/ui/theme/colors';
import { lightColors } from '@/ui/theme/lightColors';

export const setProfileStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.blue10 },
  header: { alignItems: 'center', padding: 20 },
  changePhoto: { fontSize: 15, textAlign: 'center', color: lightColors.interactivePrimary },
});
