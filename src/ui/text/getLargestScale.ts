import { useWindowDimensions } from 'react-native';

const MAX_TEXT_SCALE = 2;

/** How wide letters are, as a share of the font size: the first row that a letter matches. */
const LETTER_WIDTHS: [RegExp, number][] = [
  [/[ijl.,:'’]/, 0.28],
  [/[frt-]/, 0.37],
  [/[mwMW]/, 0.88],
  [/\p{Lu}/u, 0.72],
];
const USUAL_WIDTH = 0.57;
const BOLDNESS = 1.08;

/** Japanese may go on to the next line after any of its letters. */
const WORDS = /[^\s\u3000-\u9fff\uff00-\uffef]+/g;

/**
 * How far a text may grow with the rider's text size so that its longest word stays whole. Names come
 * from the platform, and one that is missing counts as empty.
 */
export function getLargestScale(
  text: string | null | undefined,
  fontSize: number,
  width: number,
  boldness = BOLDNESS,
): number {
  const longest = Math.max(0, ...(text?.match(WORDS) ?? []).map(getWidth)) * fontSize * boldness;
  // Before the first layout there is no width: a smaller text would only jump to its size.
  const fitting = width > 0 ? width / longest : MAX_TEXT_SCALE;
  return Math.min(MAX_TEXT_SCALE, Math.max(1, fitting));
}

/** The same for a usual text that runs across the screen, but for what stands beside it. */
export const useLargestScale = (
  text: string | null | undefined,
  fontSize: number,
  widthBeside: number,
): number => getLargestScale(text, fontSize, useWindowDimensions().width - widthBeside, 1);

const getWidth = (word: string): number =>
  [...word].reduce(
    (width, letter) =>
      width + (LETTER_WIDTHS.find(([kind]) => kind.test(letter))?.[1] ?? USUAL_WIDTH),
    0,
  );
