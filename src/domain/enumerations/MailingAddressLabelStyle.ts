/**
 * Style of mailing address label; the word before the number lets the key be reached with a dot.
 */
export const MailingAddressLabelStyle = {
  Style5160: '5160',
} as const;
export type MailingAddressLabelStyle =
  (typeof MailingAddressLabelStyle)[keyof typeof MailingAddressLabelStyle];
