/**
 * Whom an event is put down to: people, or automatic actors such as the engine and flows.
 */
export const EventAuthorType = {
  Rider: 'rider',
  Driver: 'driver',
  Admin: 'admin',
  Engine: 'engine',
  Flow: 'flow',
  UnknownUser: 'unknownUser',
} as const;
export type EventAuthorType = (typeof EventAuthorType)[keyof typeof EventAuthorType];
