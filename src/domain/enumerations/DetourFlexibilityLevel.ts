/**
 * Four detour flexibility levels, with keys in upper case and values in lower case.
 */
export const DetourFlexibilityLevel = {
  L1: 'l1',
  L2: 'l2',
  L3: 'l3',
  L4: 'l4',
} as const;
export type DetourFlexibilityLevel =
  (typeof DetourFlexibilityLevel)[keyof typeof DetourFlexibilityLevel];
