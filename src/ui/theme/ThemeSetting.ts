export const ThemeSetting = {
  Light: 0,
  Dark: 1,
  Auto: 2,
} as const;
export type ThemeSetting = (typeof ThemeSetting)[keyof typeof ThemeSetting];
