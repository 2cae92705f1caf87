import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import type { GlyphName } from '@/ui/icons/GlyphName';
import { colors } from '@/ui/theme/colors';
import { WebColors } from '@/ui/theme/WebColors';
import { AbstractAnimatedPressableButton } from './AbstractAnimatedPressableButton';
import { BUTTON_DIAMETER } from './BUTTON_DIAMETER';
import { floatingShadow } from './floatingShadow';

type Props = Omit<ComponentProps<typeof AbstractAnimatedPressableButton>, 'style' | 'children'> & {
  icon: GlyphName;
  iconSize?: number;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
};

export const RoundButton = ({
  icon,
  iconSize = 20,
  iconColor = WebColors.backgroundInvertedPrimary,
  style,
  ...pressableProps
}: Props) => (
  <AbstractAnimatedPressableButton hitSlop={2} {...pressableProps} style={[styles.circle, style]}>
    <FontAwesomeIconWrapper icon={icon} size={iconSize} color={iconColor} />
  </AbstractAnimatedPressableButton>
);

const styles = StyleSheet.create({
  circle: {
    width: BUTTON_DIAMETER,
    height: BUTTON_DIAMETER,
    borderRadius: BUTTON_DIAMETER / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    ...floatingShadow,
  },
});
