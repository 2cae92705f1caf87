/**
 * Kinds of built-in object, covering people and vehicles as well as requests, duties and cases.
 */
export const NativeObjectType = {
  Rider: 'rider',
  Driver: 'driver',
  GroupMembership: 'groupMembership',
  Vehicle: 'vehicle',
  Service: 'service',
  Request: 'request',
  Duty: 'duty',
  Case: 'case',
} as const;
export type NativeObjectType = (typeof NativeObjectType)[keyof typeof NativeObjectType];
