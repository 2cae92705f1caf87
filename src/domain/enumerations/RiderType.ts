/**
 * Categories of rider by age, status or need, with no age limits attached; `Other` is for those
 * who fit none.
 */
export const RiderType = {
  Adult: 'adult',
  Infant: 'infant',
  Child: 'child',
  Youth: 'youth',
  Senior: 'senior',
  Student: 'student',
  Disabled: 'disabled',
  Veteran: 'veteran',
  Reduced: 'reduced',
  PersonalCareAttendant: 'personalCareAttendant',
  Other: 'other',
} as const;
export type RiderType = (typeof RiderType)[keyof typeof RiderType];
