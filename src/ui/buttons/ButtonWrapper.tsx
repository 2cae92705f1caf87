import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/ui/theme/colors';

type Props = PropsWithChildren<{ styles?: StyleProp<ViewStyle> }>;

/** The bar at the bottom of a screen that holds its main button. */
export const ButtonWrapper = ({ styles, children }: Props) => (
  <View style={[barStyles.bar, styles]}>{children}</View>
);

const barStyles = StyleSheet.create({
  bar: {
    padding: 16,
    backgroundColor: colors.white,
    borderTopWidth: 0.333,
    borderTopColor: colors.gray50,
  },
});
