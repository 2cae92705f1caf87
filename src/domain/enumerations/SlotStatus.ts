/**
 * State of a slot, from scheduled through in progress to completed or cancelled.
 */
export const SlotStatus = {
  Scheduled: 'scheduled',
  Completed: 'completed',
  Cancelled: 'cancelled',
  InProgress: 'inProgress',
} as const;
export type SlotStatus = (typeof SlotStatus)[keyof typeof SlotStatus];
