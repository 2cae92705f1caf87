import type { ComponentPropsWithRef } from 'react';
import { type StyleProp, Text as ToolkitText, type TextStyle } from 'react-native';
import { FittingText } from '@/device/FittingText';
import { accessibilityDescription } from '@/device/accessibilityDescription';
import { textScale } from '@/device/textScale';
import type { ColorRole } from '@/ui/theme/ColorRole';
import { lightColors } from '@/ui/theme/lightColors';
import { type StyleToken, tokens } from './tokens';
import { type TextVariant, variants } from './variants';

type Props = ComponentPropsWithRef<typeof ToolkitText> & {
  variant?: TextVariant;
  /** Wins over the variant's colour. */
  color?: ColorRole;
  italic?: boolean;
} & { [Token in StyleToken]?: boolean };

/**
 * Every text of the app. Style tokens are given as flags, `<Text variant="secondary" s14 mb4>`;
 * the later of two wins, and `style` wins over all.
 */
export const Text = ({
  variant = 'default',
  color,
  italic = false,
  style,
  allowFontScaling = true,
  maxFontSizeMultiplier = 2,
  accessibilityHint: hint,
  accessibilityRole,
  ...others
}: Props) => {
  const styles: StyleProp<TextStyle>[] = [BREAKABLE, variants[variant]];
  if (italic) styles.push(ITALIC);
  if (color) styles.push({ color: lightColors[color] });

  const toolkitProps: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(others)) {
    if (!isToken(name)) toolkitProps[name] = value;
    else if (value) styles.push(tokens[name]);
  }

  styles.push(style);
  const Element = others.adjustsFontSizeToFit ? FittingText : ToolkitText;

  return (
    <Element
      {...toolkitProps}
      {...accessibilityDescription({ hint })}
      accessibilityRole={accessibilityRole ?? getRole(variant, !!others.onPress)}
      allowFontScaling={allowFontScaling}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      style={textScale.scaleText(
        styles,
        allowFontScaling ? (maxFontSizeMultiplier ?? Infinity) : 1,
      )}
    />
  );
};

const getRole = (variant: TextVariant, isPressable: boolean) => {
  if (variant === 'header' || variant === 'disabledHeader') return 'header';
  // The phone's toolkit does this by itself, the browser's doesn't.
  return isPressable ? 'link' : undefined;
};

/** Beside other things a phone breaks a word that is too long. A browser does it only when told. */
const BREAKABLE: TextStyle = { minWidth: 0 };
const ITALIC: TextStyle = { fontStyle: 'italic' };

const isToken = (name: string): name is StyleToken => name in tokens;
