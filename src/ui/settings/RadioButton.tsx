import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { colors } from '@/ui/theme/colors';

interface Props {
  value: boolean;
  /** Left out where the row around the button takes the press. */
  onPress?: () => void;
}

const SIZE = 24;

/** The radio button of the settings lists; forms have a smaller one of their own. */
export const RadioButton = ({ value, onPress }: Props) => {
  const mark = value ? (
    <FontAwesomeIconWrapper icon="scrubber" size={SIZE} color={colors.blue50} />
  ) : (
    <View style={styles.ring} />
  );
  if (!onPress) return mark;

  return (
    <TouchableOpacity accessibilityRole="radio" aria-checked={value} onPress={onPress}>
      {mark}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  ring: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 2,
    borderColor: colors.gray50,
  },
});
