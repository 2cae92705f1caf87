/** How a row shows its glyph. */
export const CardIconActionStyle = {
  Circle: 'circle',
  Regular: 'regular',
} as const;
export type CardIconActionStyle = (typeof CardIconActionStyle)[keyof typeof CardIconActionStyle];
