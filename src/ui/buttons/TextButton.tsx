import type { ComponentProps } from 'react';
import {
  type AccessibilityRole,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { useLargestScale } from '@/ui/text/getLargestScale';
import { Text } from '@/ui/text/Text';
import { type TextVariant, variants } from '@/ui/text/variants';

type IconProps = ComponentProps<typeof FontAwesomeIconWrapper>;

interface Props {
  text: string;
  onPress?: () => void;
  disabled?: boolean;
  textVariant?: TextVariant;
  textStyle?: StyleProp<TextStyle>;
  /** Give it a row layout to set glyphs beside the text. */
  containerStyle?: StyleProp<ViewStyle>;
  leftIconProps?: IconProps;
  rightIconProps?: IconProps;
  role?: AccessibilityRole;
  accessibilityLabel?: string;
  testPropertyKey?: string;
}

export const TextButton = ({
  text,
  onPress,
  disabled,
  textVariant = 'default',
  textStyle,
  containerStyle,
  leftIconProps,
  rightIconProps,
  role = 'link',
  accessibilityLabel,
  testPropertyKey,
}: Props) => {
  const largestScale = useLargestScale(text, variants[textVariant].fontSize ?? 16, SCREEN_MARGINS);
  const isRow = StyleSheet.flatten(containerStyle)?.flexDirection === 'row';

  return (
    <TouchableOpacity
      accessibilityRole={role}
      aria-label={accessibilityLabel}
      testID={testPropertyKey}
      disabled={disabled}
      onPress={onPress}
      style={[styles.touchArea, isRow ? styles.row : styles.column, containerStyle]}
    >
      {leftIconProps && <FontAwesomeIconWrapper {...leftIconProps} />}
      <Text variant={textVariant} maxFontSizeMultiplier={largestScale} style={textStyle}>
        {text}
      </Text>
      {rightIconProps && <FontAwesomeIconWrapper {...rightIconProps} />}
    </TouchableOpacity>
  );
};

const SCREEN_MARGINS = 40;

const styles = StyleSheet.create({
  touchArea: { minWidth: 48, maxWidth: '100%', minHeight: 48 },
  row: { alignItems: 'center' },
  column: { justifyContent: 'center' },
});
