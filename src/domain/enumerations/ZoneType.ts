/**
 * Type of a zone; with one member, the union is just `standard`.
 */
export const ZoneType = {
  Standard: 'standard',
} as const;
export type ZoneType = (typeof ZoneType)[keyof typeof ZoneType];
