/**
 * Account providers behind Nylas; `virtual-calendar` is written with a hyphen, not in camel case.
 */
export const NylasProvider = {
  Google: 'google',
  Imap: 'imap',
  Microsoft: 'microsoft',
  Icloud: 'icloud',
  VirtualCalendar: 'virtual-calendar',
} as const;
export type NylasProvider = (typeof NylasProvider)[keyof typeof NylasProvider];
