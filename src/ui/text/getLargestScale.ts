import { useWindowDimensions } from 'react-native';

const MAX_TEXT_SCALE = 2;
/** As a share of the font size. */
const LETTER_WIDTH = { bold: 0.62, normal: 0.56 };

/** How far a text may grow with the rider's text size so that its longest word stays whole. */
export function getLargestScale(
  text: string,
  fontSize: number,
  width: number,
  weight: keyof typeof LETTER_WIDTH = 'bold',
): number {
  // Not laid out yet: a smaller text would only jump to its size.
  if (width <= 0) return MAX_TEXT_SCALE;

  const longest = Math.max(...text.split(/\s+/).map((word) => word.length));
  const fitting = width / (longest * fontSize * LETTER_WIDTH[weight]);
  return Math.min(MAX_TEXT_SCALE, Math.max(1, fitting));
}

/** The same for a text that runs across the screen, but for what stands beside it. */
export const useLargestScale = (text: string, fontSize: number, widthBeside: number): number =>
  getLargestScale(text, fontSize, useWindowDimensions().width - widthBeside, 'normal');
