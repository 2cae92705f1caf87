/**
 * Numbers the choices of theme, with automatic beside light and dark.
 */
export enum ThemeSetting {
  Light = 0,
  Dark = 1,
  Auto = 2,
}
