/** The rows of the account menu. */
export const AccountListItem = {
  Organization: 'Organization',
  ScheduledTrips: 'ScheduledTrips',
  PastTrips: 'PastTrips',
  FarePasses: 'FarePasses',
  Promos: 'Promos',
  Payments: 'Payments',
  Favorites: 'Favorites',
  GroupMemberships: 'GroupMemberships',
  Cases: 'Cases',
  FleetAgreements: 'FleetAgreements',
  Help: 'Help',
  Legal: 'Legal',
  SignOut: 'SignOut',
  Delete: 'Delete',
  DefaultTripPreferences: 'DefaultTripPreferences',
  Tickets: 'Tickets',
} as const;
export type AccountListItem = (typeof AccountListItem)[keyof typeof AccountListItem];
