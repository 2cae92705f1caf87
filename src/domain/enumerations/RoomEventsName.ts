/**
 * Event names for entering a room and for leaving it.
 */
export const RoomEventsName = {
  Join: 'join',
  Leave: 'leave',
} as const;
export type RoomEventsName = (typeof RoomEventsName)[keyof typeof RoomEventsName];
