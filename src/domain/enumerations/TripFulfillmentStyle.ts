/**
 * Whether trips run between static stops or from door to door.
 */
export const TripFulfillmentStyle = {
  StaticStops: 'staticStops',
  DoorToDoor: 'doorToDoor',
} as const;
export type TripFulfillmentStyle = (typeof TripFulfillmentStyle)[keyof typeof TripFulfillmentStyle];
