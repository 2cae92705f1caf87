import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = PropsWithChildren<{ headerStyle?: StyleProp<ViewStyle> }>;

export const BaseCardHeader = ({ headerStyle, children }: Props) => (
  <View style={[styles.header, headerStyle]}>{children}</View>
);

const styles = StyleSheet.create({
  header: {
    width: '100%',
    overflow: 'hidden',
    borderTopLeftRadius: 5,
    borderTopRightRadius: 5,
  },
});
