/**
 * A notification counts as sending until it has either failed or been delivered.
 */
export const NotificationAnalyticsStatus = {
  Sending: 'sending',
  Failed: 'failed',
  Delivered: 'delivered',
} as const;
export type NotificationAnalyticsStatus =
  (typeof NotificationAnalyticsStatus)[keyof typeof NotificationAnalyticsStatus];
