import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

interface Props {
  backgroundColor: string;
  textColor: string;
  icon?: ComponentProps<typeof FontAwesomeIconWrapper>['icon'];
  title: string;
  /** Above an open sheet there is no room for large texts. */
  isLow?: boolean;
  /** Stands in a second part, with colours of its own. */
  subtitle?: string;
  subtitleBackgroundColor?: string;
  subtitleTextColor?: string;
}

export const Pill = ({
  backgroundColor,
  textColor,
  icon,
  title,
  isLow = false,
  subtitle,
  subtitleBackgroundColor,
  subtitleTextColor,
}: Props) => (
  <View style={styles.pill}>
    <View style={[styles.part, styles.left, !subtitle && styles.right, { backgroundColor }]}>
      {icon && <FontAwesomeIconWrapper icon={icon} size={18} color={textColor} />}
      <Text
        flexShrink1
        maxFontSizeMultiplier={isLow ? 1 : LARGEST_SCALE}
        style={{ color: textColor }}
      >
        {title}
      </Text>
    </View>
    {!!subtitle && (
      <View style={[styles.part, styles.right, { backgroundColor: subtitleBackgroundColor }]}>
        <Text
          flexShrink1
          maxFontSizeMultiplier={LARGEST_SCALE}
          style={{ color: subtitleTextColor }}
        >
          {subtitle}
        </Text>
      </View>
    )}
  </View>
);

const RADIUS = 8;

/** Between the buttons of a small phone, larger texts break within words and reach out of the screen. */
const LARGEST_SCALE = 1.5;

const styles = StyleSheet.create({
  pill: {
    flexShrink: 1,
    flexDirection: 'row',
    borderRadius: RADIUS,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.2,
    shadowRadius: 3,
    elevation: 2,
  },
  // Large texts wrap where the row is narrow.
  part: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  left: { borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS },
  right: { borderTopRightRadius: RADIUS, borderBottomRightRadius: RADIUS },
});
