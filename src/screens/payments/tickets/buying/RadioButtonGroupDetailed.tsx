import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { RadioButton } from '@/ui/pickers/RadioButton';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';

interface Props {
  options: readonly { key: string; label: string; sublabel?: string }[];
  selected?: string;
  onHandleSelected: (key: string) => void;
}

/** Rows with a line of explanation, of which one is chosen. */
export const RadioButtonGroupDetailed = ({ options, selected, onHandleSelected }: Props) => (
  <View role="radiogroup">
    {options.map(({ key, label, sublabel }) => (
      <TouchableOpacity
        key={key}
        accessibilityRole="radio"
        aria-checked={key === selected}
        testID={`radioButton-${label}`}
        onPress={() => onHandleSelected(key)}
        style={styles.option}
      >
        <View style={styles.texts}>
          <Text fontBold>{label}</Text>
          {!!sublabel && <Text variant="smSecondary">{sublabel}</Text>}
        </View>
        <RadioButton selected={key === selected} />
      </TouchableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 64,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: lightColors.border,
  },
  texts: { flex: 1, gap: 4 },
});
