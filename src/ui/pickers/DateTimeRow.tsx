import { StyleSheet, TouchableOpacity } from 'react-native';
import { accessibilityDescription } from '@/device/accessibilityDescription';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

interface Props {
  label: string;
  text?: string;
  /** What screen readers say instead of the text. */
  spokenText?: string;
  disabled: boolean;
  onPress: () => void;
}

/** Shows a date or a time; pressing it opens the dialog that changes it. */
export const DateTimeRow = ({ label, text, spokenText = text, disabled, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label={label}
    {...accessibilityDescription({ value: spokenText })}
    disabled={disabled}
    onPress={onPress}
    style={styles.row}
  >
    <Text variant="smSecondary" pb4>
      {label}
    </Text>
    <Text>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    marginTop: 8,
    marginBottom: 20,
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
  },
});
