import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { colors } from '@/ui/theme/colors';

/** What the screens of single payment methods share. */
export const PaymentMethodScreen = ({ children }: PropsWithChildren) => (
  <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.gray4 },
  content: { padding: 16, gap: 24 },
});
