/**
 * Dispatch state of a request, kept apart from `RequestStatus`; no string occurs in both.
 */
export const RequestDispatchStatus = {
  AwaitingDispatch: 'awaitingDispatch',
  OfferedToFleet: 'offeredToFleet',
  Unscheduled: 'unscheduled',
  OnHold: 'onHold',
} as const;
export type RequestDispatchStatus =
  (typeof RequestDispatchStatus)[keyof typeof RequestDispatchStatus];
