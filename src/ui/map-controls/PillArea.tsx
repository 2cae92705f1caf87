import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

/** Holds pills in the middle of the screen's width. Beside them touches reach the map. */
export const PillArea = ({ children }: PropsWithChildren) => (
  <SafeAreaView style={styles.area} pointerEvents="box-none">
    {children}
  </SafeAreaView>
);

const styles = StyleSheet.create({
  area: { width: '100%', alignItems: 'center' },
});
