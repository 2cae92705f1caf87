interface Glyph {
  width: number;
  height: number;
  outline: string;
}

/** What `registerIcons` makes drawable, by name. */
export const glyphs = new Map<string, Glyph>();
