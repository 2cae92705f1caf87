/**
 * Colours a case status can have; CoolGray and Gray are separate choices.
 */
export const CaseStatusTheme = {
  Red: 'red',
  Yellow: 'yellow',
  Green: 'green',
  Blue: 'blue',
  Purple: 'purple',
  CoolGray: 'coolGray',
  Gray: 'gray',
} as const;
export type CaseStatusTheme = (typeof CaseStatusTheme)[keyof typeof CaseStatusTheme];
