import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { RadioButton } from './RadioButton';

interface Props<Key extends string> {
  options: { key: Key; label: string }[];
  selected?: Key;
  onHandleSelected: (key: Key) => void;
}

/** Rows of which one is chosen. */
export const RadioButtonGroup = <Key extends string>({
  options,
  selected,
  onHandleSelected,
}: Props<Key>) => (
  <View role="radiogroup" style={styles.group}>
    {options.map(({ key, label }) => (
      <TouchableOpacity
        key={key}
        accessibilityRole="radio"
        aria-checked={key === selected}
        aria-label={label}
        onPress={() => onHandleSelected(key)}
        style={styles.option}
      >
        <RadioButton selected={key === selected} />
        <Text flex1 ml16>
          {label}
        </Text>
      </TouchableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  group: { borderBottomWidth: 1, borderBottomColor: colors.borderBlue },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: colors.borderBlue,
  },
});
