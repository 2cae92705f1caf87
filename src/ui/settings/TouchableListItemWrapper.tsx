/*
 * Draws a white touchable that counts as a button by default. The caller's other props are spread
 * last, so a row that can be chosen replaces that role with its own.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { colors } from '@/ui/theme/colors';

type Props = ComponentProps<typeof TouchableOpacity> & { testPropertiesKey?: string };

/** The touchable under every row of a list. */
export const TouchableListItemWrapper = ({
  testPropertiesKey,
  style,
  ...touchableProps
}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    testID={testPropertiesKey}
    style={[styles.white, style]}
    {...touchableProps}
  />
);

const styles = StyleSheet.create({ white: { backgroundColor: colors.white } });
