/**
 * Whether a case letter is ready or already sent.
 */
export const CaseLetterSentStatus = {
  Ready: 'ready',
  Sent: 'sent',
} as const;
export type CaseLetterSentStatus = (typeof CaseLetterSentStatus)[keyof typeof CaseLetterSentStatus];
