/**
 * A bulk notification is scheduled, sent or cancelled.
 */
export const BulkNotificationStatus = {
  Sent: 'sent',
  Scheduled: 'scheduled',
  Cancelled: 'cancelled',
} as const;
export type BulkNotificationStatus =
  (typeof BulkNotificationStatus)[keyof typeof BulkNotificationStatus];
