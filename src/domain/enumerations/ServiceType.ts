/**
 * Type of a service; the value is all lower case, unlike `onDemand` in `LegMode`.
 */
export const ServiceType = {
  OnDemand: 'ondemand',
} as const;
export type ServiceType = (typeof ServiceType)[keyof typeof ServiceType];
