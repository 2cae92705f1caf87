/**
 * Sources for which creating new unmatched requests can be allowed, as string values.
 */
export const AllowCreatingNewUnmatchedRequestsTypes = {
  AdminPanel: 'adminPanel',
  DodudEru: 'dodudEru',
  AiVoice: 'aiVoice',
} as const;
export type AllowCreatingNewUnmatchedRequestsTypes =
  (typeof AllowCreatingNewUnmatchedRequestsTypes)[keyof typeof AllowCreatingNewUnmatchedRequestsTypes];
