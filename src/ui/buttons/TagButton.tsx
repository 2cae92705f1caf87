import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { GlyphName } from '@/ui/icons/GlyphName';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { lightColors } from '@/ui/theme/lightColors';

interface Props {
  text: string;
  active: boolean;
  onPress: () => void;
  icon?: GlyphName;
  /** "radio" where one tag alone can be active. */
  role?: 'checkbox' | 'radio';
}

/** A short answer to tap. */
export const TagButton = ({ text, active, onPress, icon, role = 'checkbox' }: Props) => (
  <TouchableOpacity
    accessibilityRole={role}
    aria-checked={active}
    aria-label={text}
    onPress={onPress}
    style={styles.touchArea}
  >
    <View testID="tag-button" style={[styles.pill, active && styles.activePill]}>
      {icon && (
        <FontAwesomeIconWrapper
          icon={icon}
          scaleWithFont
          color={active ? lightColors.textInverted : lightColors.textPrimary}
        />
      )}
      <Text s14 flexShrink1 color={active ? 'textInverted' : 'textPrimary'}>
        {text}
      </Text>
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  // The room above and below keeps large pills apart.
  touchArea: { minWidth: 48, maxWidth: '100%', paddingVertical: 4 },
  pill: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 20,
    backgroundColor: colors.blue20,
  },
  activePill: { backgroundColor: colors.selectedBlue },
});
