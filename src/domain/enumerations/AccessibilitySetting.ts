/**
 * An accessibility setting is either on or off.
 */
export const AccessibilitySetting = {
  Enabled: 'enabled',
  Disabled: 'disabled',
} as const;
export type AccessibilitySetting = (typeof AccessibilitySetting)[keyof typeof AccessibilitySetting];
