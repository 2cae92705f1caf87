/*
 * Builds the table of style pieces that `Text` looks its flags up in. Spacing tokens are put
 * together from a letter, a side and a step, the others are written out by hand, and both end up
 * in one flat record. The types are derived from the same constants, so the names the compiler
 * accepts and the names in the table stay in step.
 */
import type { TextStyle } from 'react-native';

/**
 * The key goes into the token's name and the value onto the end of the style property: `h` makes
 * `mh8` into `{ marginHorizontal: 8 }`.
 */
const SIDES = {
  '': '',
  h: 'Horizontal',
  v: 'Vertical',
  l: 'Left',
  r: 'Right',
  t: 'Top',
  b: 'Bottom',
} as const;
/**
 * Without `as const` these would be plain numbers, and the type would let `m5` pass, which has no
 * entry in the table.
 */
const STEPS = [0, 2, 4, 6, 8, 10, 12, 14, 16, 18, 20, 24, 26, 28, 30] as const;

type SpacingToken = `${'m' | 'p'}${keyof typeof SIDES}${(typeof STEPS)[number]}`;

/** `mt16` is a margin of 16 at the top, `ph8` a padding of 8 at the left and the right. */
const spacing = Object.fromEntries(
  Object.entries({ m: 'margin', p: 'padding' }).flatMap(([letter, property]) =>
    Object.entries(SIDES).flatMap(([side, suffix]) =>
      STEPS.map((step): [string, TextStyle] => [
        `${letter}${side}${step}`,
        { [property + suffix]: step },
      ]),
    ),
  ),
) as Record<SpacingToken, TextStyle>;

/**
 * A size sets the line height too, so that a later size replaces both. `satisfies` checks the
 * values but keeps the names, which `StyleToken` needs.
 */
const named = {
  flex1: { flex: 1 },
  wrap: { flexWrap: 'wrap' },
  flexShrink1: { flexShrink: 1 },
  capitalize: { textTransform: 'capitalize' },
  lower: { textTransform: 'lowercase' },
  upper: { textTransform: 'uppercase' },
  flexStart: { alignSelf: 'flex-start' },
  alignSelfCenter: { alignSelf: 'center' },
  flexEnd: { alignSelf: 'flex-end' },
  textCenter: { textAlign: 'center' },
  textLeft: { textAlign: 'left' },
  textRight: { textAlign: 'right' },
  textAlignVerticalCenter: { textAlignVertical: 'center' },

  s48: { fontSize: 48, lineHeight: 56 },
  s32: { fontSize: 32, lineHeight: 36 },
  s24: { fontSize: 24, lineHeight: 28 },
  s21: { fontSize: 21, lineHeight: 24 },
  s20: { fontSize: 20, lineHeight: 24 },
  s18: { fontSize: 18, lineHeight: 20 },
  s16: { fontSize: 16, lineHeight: 20 },
  s14: { fontSize: 14, lineHeight: 16 },
  s12: { fontSize: 12, lineHeight: 16 },

  fontBold: { fontWeight: '700' },
  fontNormal: { fontWeight: 'normal' },
  w100: { fontWeight: '100' },
  w200: { fontWeight: '200' },
  w300: { fontWeight: '300' },
  w400: { fontWeight: '400' },
  w500: { fontWeight: '500' },
  w600: { fontWeight: '600' },
  w700: { fontWeight: '700' },
  w800: { fontWeight: '800' },
  w900: { fontWeight: '900' },

  marginAuto: { margin: 'auto' },
  marginXAuto: { marginHorizontal: 'auto' },
  marginYAuto: { marginVertical: 'auto' },
  marginLeftAuto: { marginLeft: 'auto' },
  marginRightAuto: { marginRight: 'auto' },
  marginTopAuto: { marginTop: 'auto' },
  marginBottomAuto: { marginBottom: 'auto' },
} satisfies Record<string, TextStyle>;

/**
 * `Text` takes a property with one of these names for a flag and doesn't pass it on, so no token
 * may be called like a property of the toolkit's text.
 */
export type StyleToken = keyof typeof named | SpacingToken;

/** Small named pieces of style, given to `Text` as flags. */
export const tokens: Record<StyleToken, TextStyle> = { ...named, ...spacing };
