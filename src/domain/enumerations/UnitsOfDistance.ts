/**
 * Units of distance, held as the usual abbreviations and not as words.
 */
export const UnitsOfDistance = {
  Kilometer: 'km',
  Mile: 'mi',
} as const;
export type UnitsOfDistance = (typeof UnitsOfDistance)[keyof typeof UnitsOfDistance];
