/*
 * Gives the colours of controls a name for each role and state, all taken from `basePalette`. The
 * helpers turn a role and a row of shades into entries whose names end in the state, and
 * `withContrasts` does so for three roles of one colour family at once. Everything is spread into
 * a single flat object, so a control reads its colour by one name, such as
 * `interactivePrimaryHover`.
 */
import { basePalette } from './basePalette';

type Palette = typeof basePalette;
/**
 * Shades are passed by name and checked against the palette, so a misspelt one doesn't compile.
 */
type Shade = keyof Palette;
type Family = 'gray' | 'coolGray' | 'blue' | 'green' | 'red' | 'yellow' | 'purple';
type State = '' | 'Hover' | 'Active' | 'Disabled';
type Contrast = 'Primary' | 'LowContrast' | 'HighContrast';

/** A role and its states, in the order base, hover, active, disabled. */
const withStates = <Role extends string>(role: Role, ...shades: Shade[]) =>
  Object.fromEntries(
    shades.map((shade, at) => [role + ['', 'Hover', 'Active', 'Disabled'][at], basePalette[shade]]),
  ) as Record<`${Role}${State}`, string>;

/**
 * For roles that have no disabled look. `withStates` claims all four states in its type however
 * many shades it gets; the narrower type here keeps `backgroundPrimaryDisabled` from being read.
 */
const withoutDisabled = <Role extends string>(
  role: Role,
  base: Shade,
  hover: Shade,
  active: Shade,
): Record<`${Role}${Exclude<State, 'Disabled'>}`, string> => withStates(role, base, hover, active);

/**
 * Makes twelve entries, three contrasts by four states: with 'interactive' and 'blue',
 * `interactivePrimaryHover` is `blue55` and `interactiveLowContrastActive` is `blue25`. The
 * disabled shade is a gray whatever the family. A family added to `Family` needs the shades 10,
 * 20, 25, 50, 55, 60, 70, 80 and 90 in the palette.
 */
const withContrasts = <Prefix extends string>(prefix: Prefix, family: Family) =>
  ({
    ...withStates(`${prefix}Primary`, `${family}50`, `${family}55`, `${family}60`, 'gray30'),
    ...withStates(`${prefix}LowContrast`, `${family}10`, `${family}20`, `${family}25`, 'gray10'),
    ...withStates(`${prefix}HighContrast`, `${family}70`, `${family}80`, `${family}90`, 'gray50'),
  }) as Record<`${Prefix}${Contrast}${State}`, string>;

/** The colours of controls in their states. Despite the name, the phone draws with them too. */
export const WebColors = {
  ...withoutDisabled('backgroundPrimary', 'white', 'coolGray05', 'coolGray10'),
  ...withoutDisabled('backgroundSecondary', 'coolGray05', 'coolGray10', 'coolGray20'),
  ...withoutDisabled('backgroundTertiary', 'coolGray10', 'coolGray20', 'coolGray25'),
  ...withoutDisabled('backgroundInvertedPrimary', 'gray90', 'gray80', 'gray70'),
  ...withoutDisabled('backgroundInvertedSecondary', 'black', 'gray95', 'gray90'),
  ...withoutDisabled('backgroundInvertedTertiary', 'gray70', 'gray60', 'gray55'),
  contentPrimary: basePalette.coolGray90,
  contentSecondary: basePalette.coolGray60,
  contentTertiary: basePalette.gray50,
  contentInvertedPrimary: basePalette.white,
  contentInvertedSecondary: basePalette.coolGray30,
  contentInvertedTertiary: basePalette.coolGray40,
  ...withContrasts('interactive', 'blue'),
  ...withContrasts('brand', 'purple'),
  ...withContrasts('positive', 'green'),
  ...withStates('positiveSecondary', 'green40', 'green50', 'green55', 'gray30'),
  ...withContrasts('negative', 'red'),
  ...withContrasts('warning', 'yellow'),
  ...withStates('warningSecondary', 'yellow30', 'yellow40', 'yellow50', 'gray30'),
  borderPrimary: basePalette.coolGray10,
  borderSecondary: basePalette.coolGray30,
  focusOutline: basePalette.coolGray90,
  focusOutlineInverted: basePalette.white,
  ...withContrasts('accentBlue', 'blue'),
  ...withContrasts('accentGreen', 'green'),
  ...withContrasts('accentRed', 'red'),
  ...withContrasts('accentYellow', 'yellow'),
  ...withStates('accentYellowSecondary', 'yellow30', 'yellow40', 'yellow50', 'gray30'),
  ...withContrasts('accentPurple', 'purple'),
  ...withContrasts('accentCoolGray', 'coolGray'),
  ...withContrasts('accentGray', 'gray'),
  ...withStates('accentGraySecondary', 'gray40', 'gray50', 'gray55', 'gray25'),
};
