import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

interface Props {
  selected: boolean;
  onPressed: () => void;
  disabled?: boolean;
  label: string;
  style?: StyleProp<ViewStyle>;
}

/** A row that can be ticked. */
export const CheckBox = ({ selected, onPressed, disabled, label, style }: Props) => (
  <TouchableOpacity
    accessibilityRole="checkbox"
    aria-checked={selected}
    aria-label={label}
    disabled={disabled}
    onPress={() => onPressed()}
    style={[styles.row, style]}
  >
    <View style={[styles.box, selected && styles.selectedBox]}>
      {selected && <FontAwesomeIconWrapper icon="check" size={12} color={colors.white} />}
    </View>
    <Text ml24 mr20 flexShrink1>
      {label}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 22,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
  },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 5,
    borderColor: colors.gray60,
  },
  selectedBox: { borderColor: colors.selectedBlue, backgroundColor: colors.selectedBlue },
});
