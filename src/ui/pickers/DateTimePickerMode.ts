export const DateTimePickerMode = {
  Date: 'date',
  DateTime: 'datetime',
  Time: 'time',
} as const;
export type DateTimePickerMode = (typeof DateTimePickerMode)[keyof typeof DateTimePickerMode];
