/**
 * One name serves as both the row kinds and their type.
 */
export const SettingsListItemType = {
  Action: 'action',
  List: 'list',
  Organization: 'organization',
  Select: 'select',
} as const;
export type SettingsListItemType = (typeof SettingsListItemType)[keyof typeof SettingsListItemType];
