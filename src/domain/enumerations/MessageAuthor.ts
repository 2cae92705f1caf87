/**
 * Which side wrote a message: the driver or the dispatcher.
 */
export const MessageAuthor = {
  Driver: 'driver',
  Dispatcher: 'dispatcher',
} as const;
export type MessageAuthor = (typeof MessageAuthor)[keyof typeof MessageAuthor];
