import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

/** The block of one field. */
export const FieldContainer = ({ style, children }: Props) => (
  <View style={[styles.container, style]}>{children}</View>
);

const styles = StyleSheet.create({ container: { paddingBottom: 16 } });
