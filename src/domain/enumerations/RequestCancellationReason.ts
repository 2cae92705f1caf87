/**
 * Why a request was cancelled; who did it is for `RequestCancelledBy`, and `Other` takes the
 * remaining reasons.
 */
export const RequestCancellationReason = {
  NoShow: 'noShow',
  RiderBan: 'riderBan',
  LateDriver: 'lateDriver',
  AlternativeMethod: 'alternativeMethod',
  ScheduleChange: 'scheduleChange',
  Other: 'other',
} as const;
export type RequestCancellationReason =
  (typeof RequestCancellationReason)[keyof typeof RequestCancellationReason];
