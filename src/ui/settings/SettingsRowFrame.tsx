import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TouchableListItemWrapper } from './TouchableListItemWrapper';

type Props = PropsWithChildren<{
  withHeader?: boolean;
  disabled?: boolean;
  isBusy?: boolean;
  /** Whether the row is the chosen one, for rows that can be chosen. */
  isChosen?: boolean;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
  testID?: string;
}>;

/** What all rows of a settings list share: the gap above a block, and one stop of the screen reader. */
export const SettingsRowFrame = ({
  withHeader = false,
  disabled,
  isBusy,
  isChosen,
  onPress,
  style,
  testID,
  children,
}: Props) => (
  <View style={withHeader && styles.header}>
    <TouchableListItemWrapper
      testPropertiesKey={testID}
      {...(isChosen !== undefined && { accessibilityRole: 'radio', 'aria-checked': isChosen })}
      aria-busy={isBusy}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, style]}
    >
      {children}
    </TouchableListItemWrapper>
  </View>
);

const styles = StyleSheet.create({
  header: { paddingTop: 40 },
  row: { flexDirection: 'row', alignItems: 'center' },
});
