/**
 * State of a service; a disabled one is told apart from an archived one.
 */
export const ServiceStatus = {
  Enabled: 'enabled',
  Disabled: 'disabled',
  Archived: 'archived',
} as const;
export type ServiceStatus = (typeof ServiceStatus)[keyof typeof ServiceStatus];
