/**
 * Ways to deliver a notification; a push that falls back to SMS is a method of its own.
 */
export const NotificationDeliveryMethod = {
  Sms: 'sms',
  PhoneCall: 'phoneCall',
  Email: 'email',
  Push: 'push',
  PushFallbackSms: 'pushFallbackSms',
} as const;
export type NotificationDeliveryMethod =
  (typeof NotificationDeliveryMethod)[keyof typeof NotificationDeliveryMethod];
