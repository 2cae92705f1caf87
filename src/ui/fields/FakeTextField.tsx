import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { st } from '@/app/texts/st';
import { accessibilityDescription } from '@/device/accessibilityDescription';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';
import { InputLabel } from './InputLabel';

interface Props {
  label?: string;
  value?: string;
  onPress: () => void;
  disabled?: boolean;
  error?: string;
  hint?: string;
  /** The element that names the row when it has no label of its own. */
  labelID?: string;
  customStyles?: StyleProp<ViewStyle>;
}

/** A row that shows a value like a text field and opens the picker where it is changed. */
export const FakeTextField = ({
  label,
  value,
  onPress,
  disabled,
  error,
  hint,
  labelID,
  customStyles,
}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label={label}
    aria-labelledby={label ? undefined : labelID}
    {...accessibilityDescription({
      value,
      hint: (error || hint || '') + st.components.field.fakeTextFieldAccessibilityHint(),
    })}
    disabled={disabled}
    onPress={() => onPress()}
    style={[styles.row, !!value && styles.filledRow, disabled && styles.fixedRow, customStyles]}
  >
    <InputLabel>{label}</InputLabel>
    {!!value && <Text pb4>{value}</Text>}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  // The space above belongs to the touch area.
  row: {
    paddingTop: 36,
    marginBottom: 8,
    borderBottomWidth: 0.2,
    borderBottomColor: lightColors.textSecondary,
  },
  filledRow: { paddingTop: 15 },
  fixedRow: { borderBottomColor: 'transparent' },
});
