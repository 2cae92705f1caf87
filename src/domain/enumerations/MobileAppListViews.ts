/**
 * Views of a list in the mobile app; the values are capitalised like their keys.
 */
export const MobileAppListViews = {
  All: 'All',
  ActionNeeded: 'ActionNeeded',
} as const;
export type MobileAppListViews = (typeof MobileAppListViews)[keyof typeof MobileAppListViews];
