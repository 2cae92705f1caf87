/**
 * An announcement can be archived as well as switched on or off.
 */
export const AnnouncementStatus = {
  Enabled: 'enabled',
  Disabled: 'disabled',
  Archived: 'archived',
} as const;
export type AnnouncementStatus = (typeof AnnouncementStatus)[keyof typeof AnnouncementStatus];
