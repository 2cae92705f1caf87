/**
 * A geography is ready, being updated, left with a failed update, or archived.
 */
export const GeographyStatus = {
  Ready: 'ready',
  Updating: 'updating',
  UpdateFailed: 'updateFailed',
  Archived: 'archived',
} as const;
export type GeographyStatus = (typeof GeographyStatus)[keyof typeof GeographyStatus];
