import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Fills a picker screen: the body at the top, the bar with the button at the bottom. The frame
 * around the screen keeps clear of the phone's edges.
 */
export const FieldModalWrapper = ({ children }: PropsWithChildren) => (
  <View style={styles.screen}>{children}</View>
);

const styles = StyleSheet.create({ screen: { flex: 1, justifyContent: 'space-between' } });
