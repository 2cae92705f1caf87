/** The two ends of a trip. */
export const SearchFieldType = {
  Origin: 'origin',
  Destination: 'destination',
} as const;
export type SearchFieldType = (typeof SearchFieldType)[keyof typeof SearchFieldType];
