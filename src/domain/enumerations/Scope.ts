/**
 * How far access reaches: everything, or just one's own.
 */
export const Scope = {
  Full: 'full',
  Self: 'self',
} as const;
export type Scope = (typeof Scope)[keyof typeof Scope];
