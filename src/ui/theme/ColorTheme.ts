/**
 * Names the two colour themes, as values and as a type.
 */
export const ColorTheme = {
  Light: 'light',
  Dark: 'dark',
} as const;
export type ColorTheme = (typeof ColorTheme)[keyof typeof ColorTheme];
