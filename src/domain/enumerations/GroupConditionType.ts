/**
 * What a condition of a group is about: weather, time, or words typed freely.
 */
export const GroupConditionType = {
  Temperature: 'temperature',
  TimeOfDay: 'timeOfDay',
  TimeOfYear: 'timeOfYear',
  FreeText: 'freeText',
} as const;
export type GroupConditionType = (typeof GroupConditionType)[keyof typeof GroupConditionType];
