/**
 * Tells apart the two kinds of provider a role belongs to.
 */
export const AccessRole = {
  FleetProvider: 'fleetProvider',
  ServiceProvider: 'serviceProvider',
} as const;
export type AccessRole = (typeof AccessRole)[keyof typeof AccessRole];
