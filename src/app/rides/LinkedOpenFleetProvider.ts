/** Outside ride-hailing providers that may run a ride for the organisation. */
export const LinkedOpenFleetProvider = {
  Lyft: 'Lyft',
  Uber: 'Uber',
} as const;
export type LinkedOpenFleetProvider =
  (typeof LinkedOpenFleetProvider)[keyof typeof LinkedOpenFleetProvider];
