/**
 * Occasions for a notification over the life of a ride, from the request to completion. Reminders
 * come in plain and day-before forms, for rides still processing too. Cancellation by an admin, by
 * a driver or for a no-show has its own value beside the plain one.
 */
export const NotificationType = {
  RideReminder: 'rideReminder',
  RideReminderDayBefore: 'rideReminderDayBefore',
  RequestCreated: 'requestCreated',
  RideProcessingReminder: 'rideProcessingReminder',
  RideProcessingReminderDayBefore: 'rideProcessingReminderDayBefore',
  RideAccepted: 'rideAccepted',
  RideNoDriversAvailable: 'rideNoDriversAvailable',
  RideCancelled: 'rideCancelled',
  RideArriving: 'rideArriving',
  RideCompleted: 'rideCompleted',
  LatePickup: 'latePickup',
  EarlyPickup: 'earlyPickup',
  RideCancelledNoShow: 'rideCancelledNoShow',
  RideCancelledAdmin: 'rideCancelledAdmin',
  RideCancelledDriver: 'rideCancelledDriver',
  ImpossibleJourney: 'impossibleJourney',
} as const;
export type NotificationType = (typeof NotificationType)[keyof typeof NotificationType];
