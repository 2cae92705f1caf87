/**
 * The ids of the menu's rows, as values and as a type.
 */
export const DeveloperMenuItem = {
  HostSelect: 'HostSelect',
  TriggerError: 'TriggerError',
  ReviewerLogin: 'ReviewerLogin',
} as const;
export type DeveloperMenuItem = (typeof DeveloperMenuItem)[keyof typeof DeveloperMenuItem];
