/**
 * State of a promo; switched off and archived are separate states.
 */
export const PromoStatus = {
  Enabled: 'enabled',
  Disabled: 'disabled',
  Archived: 'archived',
} as const;
export type PromoStatus = (typeof PromoStatus)[keyof typeof PromoStatus];
