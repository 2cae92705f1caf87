/*
 * Puts together the looks that `Text` offers under `variant`, mostly from a size, a weight and a
 * colour. Sizes and weights come from the style tokens, colours from the light theme. `Text`
 * places the chosen variant ahead of its flags, its colour role and `style`, so these can each
 * override a part of it.
 */
import type { TextStyle } from 'react-native';
import { lightColors } from '@/ui/theme/lightColors';
import { tokens } from './tokens';

/**
 * The sizes bring their line height along: `s21` is 21 on 24.
 */
const { fontBold, fontNormal, s12, s14, s16, s18, s21, s24 } = tokens;

/**
 * These pieces hold nothing but a colour, and sizes and weights set none, so the order in which a
 * variant spreads the three doesn't matter. The colours are read once, when the module loads.
 */
const primary = { color: lightColors.textPrimary };
const secondary = { color: lightColors.textSecondary };
const disabled = { color: lightColors.textDisabled };
const inverted = { color: lightColors.textInverted };
const interactive = { color: lightColors.interactivePrimary };
const positive = { color: lightColors.positivePrimary };
const negative = { color: lightColors.negativePrimary };

/** The kinds of text. Sizes by name: xs 12, sm 14, none 16, lg 18, xl 21. */
export const variants = {
  default: { ...s16, ...fontNormal, ...primary },
  header: { ...s21, ...fontBold, ...primary },
  disabledHeader: { ...s21, ...fontBold, ...disabled },
  lgSecondary: { ...s18, ...fontNormal, ...secondary },
  secondary: { ...s16, ...fontNormal, ...secondary },
  smSecondary: { ...s14, ...fontNormal, ...secondary },
  xsSecondary: { ...s12, ...fontNormal, ...secondary },
  title: { ...s24, ...fontBold, ...primary },
  formTitle: { ...s21, ...fontBold, ...primary },
  negativeFormTitle: { ...s21, ...fontBold, ...negative },
  xlInteractive: { ...s21, ...fontNormal, ...interactive },
  lgInteractive: { ...s18, ...fontNormal, ...interactive },
  interactive: { ...s16, ...fontNormal, ...interactive },
  smInteractive: { ...s14, ...fontNormal, ...interactive },
  xsInteractive: { ...s12, ...fontNormal, ...interactive },
  footer: { ...s14, ...fontNormal, ...primary },
  screenTitle: { ...s18, fontWeight: '500', textAlign: 'center' },
  lgScreenTitle: { ...s21, ...fontBold, ...primary },
  upperCaseTitle: { ...s14, ...fontBold, ...primary, textTransform: 'uppercase' },
  positive: { ...s16, ...fontNormal, ...positive },
  negative: { ...s16, ...fontNormal, ...negative },
  smNegative: { ...s14, ...fontNormal, ...negative },
  negativeHighContrast: { ...s16, ...fontNormal, color: lightColors.negativeHighContrast },
  disabled: { ...s16, ...fontNormal, ...disabled },
  smDisabled: { ...s14, ...fontNormal, ...disabled },
  inverted: { ...s16, ...fontNormal, ...inverted },
  smInverted: { ...s14, ...fontNormal, ...inverted },
} satisfies Record<string, TextStyle>;

/**
 * A new entry in the table is at once a valid `variant`. Its role isn't part of it: `Text` makes
 * headings of `header` and `disabledHeader` by name.
 */
export type TextVariant = keyof typeof variants;
