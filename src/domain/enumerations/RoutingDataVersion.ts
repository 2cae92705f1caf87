/**
 * Short names for exact version strings, newest first; the oldest has no third part.
 */
export const RoutingDataVersion = {
  V3: '5.27.1',
  V2: '5.24.0',
  V1: '5.21',
} as const;
export type RoutingDataVersion = (typeof RoutingDataVersion)[keyof typeof RoutingDataVersion];
