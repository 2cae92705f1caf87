const MAX_TEXT_SCALE = 2;
/** Of bold letters, as a share of the font size. */
const LETTER_WIDTH = 0.62;

/** How far a text may grow with the rider's text size so that its longest word stays whole. */
export function getLargestScale(text: string, fontSize: number, width: number): number {
  const longest = Math.max(...text.split(/\s+/).map((word) => word.length));
  const fitting = width / (longest * fontSize * LETTER_WIDTH);
  return Math.min(MAX_TEXT_SCALE, Math.max(1, fitting));
}
