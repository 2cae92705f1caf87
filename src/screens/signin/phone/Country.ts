/** Where the platform's agencies run. */
export const Country = {
  UnitedStates: 'us',
  Norway: 'no',
  Japan: 'jp',
  Germany: 'de',
  Spain: 'es',
  Iceland: 'is',
  Sweden: 'se',
  France: 'fr',
  Brazil: 'br',
} as const;
/**
 * The union of the codes above; an entry added there widens it too.
 */
export type Country = (typeof Country)[keyof typeof Country];
