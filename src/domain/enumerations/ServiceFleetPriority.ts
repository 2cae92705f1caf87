/**
 * Priority of a fleet within a service, in three grades from high down.
 */
export const ServiceFleetPriority = {
  High: 'high',
  Medium: 'medium',
  Low: 'low',
} as const;
export type ServiceFleetPriority = (typeof ServiceFleetPriority)[keyof typeof ServiceFleetPriority];
