import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

/** The column that holds a form. */
export const FormWrapper = ({ style, children }: Props) => (
  <View style={[styles.column, style]}>{children}</View>
);

const styles = StyleSheet.create({ column: { display: 'flex', flexDirection: 'column' } });
