import { NotificationType } from '@/domain/enumerations/NotificationType';

/** What riders are told on each occasion. The platform fills in what stands in triple braces. */
export const NotificationSettingDefaultTemplates: Record<NotificationType, string> = {
  [NotificationType.RideReminder]:
    'Reminder that you have an accepted ride {{{rideCurrentScheduledPickupTime}}}',
  [NotificationType.RideReminderDayBefore]:
    'Reminder that you have an accepted ride {{{rideCurrentScheduledPickupTime}}}',
  [NotificationType.RequestCreated]:
    'Your ride {{{rideRequestedTime}}} from {{{rideRequestedPickupAddress}}} to {{{rideRequestedDropoffAddress}}} has been booked',
  [NotificationType.RideProcessingReminder]:
    'Reminder that you have requested a ride {{{rideRequestedTime}}} from {{{rideRequestedPickupAddress}}} to {{{rideRequestedDropoffAddress}}}',
  [NotificationType.RideProcessingReminderDayBefore]:
    'Reminder that you have requested a ride {{{rideRequestedTime}}} from {{{rideRequestedPickupAddress}}} to {{{rideRequestedDropoffAddress}}}',
  [NotificationType.RideAccepted]:
    'Your ride {{{rideCurrentScheduledPickupTime}}} has been accepted',
  [NotificationType.RideNoDriversAvailable]:
    'We were not able to find a driver for your ride {{{rideRequestedTime}}}',
  [NotificationType.RideCancelled]:
    'Your ride {{{rideCurrentScheduledPickupTime}}} has been cancelled',
  [NotificationType.RideArriving]: 'Your driver is arriving!',
  [NotificationType.RideCompleted]:
    'You successfully completed your {{{rideCurrentScheduledPickupTime}}} trip!',
  [NotificationType.LatePickup]:
    'The estimated time of arrival for your ride {{{rideInitialScheduledPickupTime}}} is now {{{rideCurrentScheduledPickupTime}}}',
  [NotificationType.EarlyPickup]:
    'The estimated time of arrival for your ride {{{rideInitialScheduledPickupTime}}} is now {{{rideCurrentScheduledPickupTime}}}',
  [NotificationType.RideCancelledNoShow]:
    'Your ride {{{rideCurrentScheduledPickupTime}}} has been cancelled due to not being at {{{rideScheduledPickupAddress}}} at the above time',
  [NotificationType.RideCancelledAdmin]:
    'Your ride {{{rideCurrentScheduledPickupTime}}} has been cancelled by an admin',
  [NotificationType.RideCancelledDriver]:
    'Your ride {{{rideCurrentScheduledPickupTime}}} has been cancelled by the driver',
  [NotificationType.ImpossibleJourney]:
    "Your ride {{{rideCurrentScheduledPickupTime}}} wasn't possible anymore due to a change of schedules, please rebook it if needed",
};
