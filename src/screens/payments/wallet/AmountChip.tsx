import { StyleSheet, TouchableOpacity } from 'react-native';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';
import { colors } from '@/ui/theme/colors';

interface Props {
  text: string;
  disabled?: boolean;
  onPress: () => void;
}

export const AmountChip = ({ text, disabled, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    disabled={disabled}
    onPress={onPress}
    style={styles.chip}
  >
    <Text fontBold style={styles.text}>
      {text}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  chip: {
    minWidth: 64,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 24,
    backgroundColor: colors.blue20,
  },
  text: { color: lightColors.interactiveHighContrast },
});
