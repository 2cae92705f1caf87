/**
 * Stages of a fare pass, from draft through launch to the archive.
 */
export const FarePassStatus = {
  Draft: 'draft',
  Launched: 'launched',
  Archived: 'archived',
} as const;
export type FarePassStatus = (typeof FarePassStatus)[keyof typeof FarePassStatus];
