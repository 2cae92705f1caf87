import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { colors } from '@/ui/theme/colors';

/** Scrolls the choices of a picker; as high as they are, if there is room. */
export const ChoicesContainer = ({ children }: PropsWithChildren) => (
  <ScrollView style={styles.choices}>{children}</ScrollView>
);

const styles = StyleSheet.create({ choices: { flexGrow: 0, backgroundColor: colors.white } });
