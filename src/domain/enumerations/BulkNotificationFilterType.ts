/**
 * Ways to choose who gets a bulk notification: by group, trip or rider filter.
 */
export const BulkNotificationFilterType = {
  Group: 'group',
  PastTrip: 'pastTrip',
  ScheduledTrip: 'scheduledTrip',
  FilteredRiders: 'filteredRiders',
} as const;
export type BulkNotificationFilterType =
  (typeof BulkNotificationFilterType)[keyof typeof BulkNotificationFilterType];
