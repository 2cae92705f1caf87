/** Which navigation a header or back button acts on. */
export const NavigatorKind = {
  /** The stack of screens that holds the button's screen. */
  Stack: 'stack',
  /** The home hub's in-memory paths. */
  Router: 'router',
} as const;
export type NavigatorKind = (typeof NavigatorKind)[keyof typeof NavigatorKind];
