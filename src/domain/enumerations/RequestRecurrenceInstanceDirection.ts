/**
 * Whether an instance of a recurring request is the way out or the way back.
 */
export const RequestRecurrenceInstanceDirection = {
  Outbound: 'outbound',
  Return: 'return',
} as const;
export type RequestRecurrenceInstanceDirection =
  (typeof RequestRecurrenceInstanceDirection)[keyof typeof RequestRecurrenceInstanceDirection];
