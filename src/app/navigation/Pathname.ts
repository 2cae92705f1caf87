/** Places inside the home hub: one path chooses the map's content, the card and the overlay. */
export const Pathname = {
  Home: '/',
  Search: '/search',
  ScheduleEstimate: '/schedule',
  SelectTripTime: '/select-trip-time',
  RideOptions: '/estimate',
  RideOptionConfirmOrigin: '/estimate/confirm-origin',
  RideOptionsConfirmService: '/estimate/confirm-service',
  LyftPassLink: '/lyft-pass-link',
  Journey: '/journey',
  RequestActive: '/requests/active',
  RequestLastCompleted: '/requests/last-completed',
  RequestCustomFields: '/requests/custom-fields',
  JourneyCustomFields: '/journey/custom-fields',
  JourneyInProgress: '/journey/inprogress',
  // Declared, but answered by no route.
  SetDestination: '/v2/set-destination',
  SetOrigin: '/v2/set-origin',
  ConfirmOrigin: '/v2/confirm-origin',
  ScheduleEstimateV2: '/v2/schedule',
} as const;
export type Pathname = (typeof Pathname)[keyof typeof Pathname];
