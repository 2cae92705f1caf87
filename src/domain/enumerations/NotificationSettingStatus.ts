/**
 * Tells notification settings still in draft from published ones.
 */
export const NotificationSettingStatus = {
  Draft: 'draft',
  Published: 'published',
} as const;
export type NotificationSettingStatus =
  (typeof NotificationSettingStatus)[keyof typeof NotificationSettingStatus];
