/**
 * Why an instance of a recurring request went wrong. Some reasons concern the rider, others the
 * recurrence or one direction of it, and others a clash, the timing or an internal error. Failure
 * to create and failure to update are separate.
 */
export const RequestRecurrenceInstanceErrorReason = {
  RiderNotFound: 'riderNotFound',
  RecurrenceDoesNotSpanDate: 'recurrenceDoesNotSpanDate',
  UserBanned: 'userBanned',
  OtherDirectionNotPossible: 'otherDirectionNotPossible',
  InternalError: 'internalError',
  IndividualRequestModified: 'individualRequestModified',
  ConflictingRequest: 'conflictingRequest',
  RequestTooSoon: 'requestTooSoon',
  DirectionDisabled: 'directionDisabled',
  RecurrenceDisabled: 'recurrenceDisabled',
  RequestCreationFailed: 'requestCreationFailed',
  RequestUpdateFailed: 'requestUpdateFailed',
} as const;
export type RequestRecurrenceInstanceErrorReason =
  (typeof RequestRecurrenceInstanceErrorReason)[keyof typeof RequestRecurrenceInstanceErrorReason];
