/**
 * A recurrence that has stopped is called deactivated here, not archived.
 */
export const RequestRecurrenceStatus = {
  Active: 'active',
  Deactivated: 'deactivated',
} as const;
export type RequestRecurrenceStatus =
  (typeof RequestRecurrenceStatus)[keyof typeof RequestRecurrenceStatus];
