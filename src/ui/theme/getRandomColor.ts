/**
 * Draws six random hex digits, so a colour may be anything from `#000000` to `#FFFFFF`.
 */
const DIGITS = '0123456789ABCDEF';

export const getRandomColor = (): string =>
  '#' + Array.from({ length: 6 }, () => DIGITS[Math.floor(Math.random() * 16)]).join('');
