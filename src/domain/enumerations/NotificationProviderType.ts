/**
 * Outside messaging services that notifications can go through.
 */
export const NotificationProviderType = {
  Twilio: 'twilio',
  MessageBird: 'messageBird',
} as const;
export type NotificationProviderType =
  (typeof NotificationProviderType)[keyof typeof NotificationProviderType];
