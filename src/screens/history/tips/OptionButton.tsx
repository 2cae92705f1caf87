import { StyleSheet, TouchableOpacity } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { lightColors } from '@/ui/theme/lightColors';

interface Props {
  title: string;
  subtitle?: string;
  selected: boolean;
  onPress: () => void;
}

/** One segment of a row of choices. */
export const OptionButton = ({ title, subtitle, selected, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={selected}
    aria-label={subtitle ? `${title}, ${subtitle}` : title}
    onPress={onPress}
    style={[styles.segment, selected && styles.selected]}
  >
    <Text numberOfLines={1} fontBold color={selected ? 'textInverted' : 'textPrimary'}>
      {title}
    </Text>
    {subtitle && (
      <Text variant="smSecondary" color={selected ? 'textInverted' : undefined}>
        {subtitle}
      </Text>
    )}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  segment: {
    flexGrow: 1,
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: colors.blue20,
  },
  selected: { backgroundColor: lightColors.interactivePrimary },
});
