/**
 * Styles of a Font Awesome icon; `fas`, `fal` and `fab` are the library's own prefixes.
 */
export const FontAwesomeIconStyle = {
  Solid: 'fas',
  Light: 'fal',
  Brand: 'fab',
  Regular: 'regular',
} as const;
export type FontAwesomeIconStyle = (typeof FontAwesomeIconStyle)[keyof typeof FontAwesomeIconStyle];
