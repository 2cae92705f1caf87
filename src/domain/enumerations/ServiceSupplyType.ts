/**
 * How a service's supply is provided: guaranteed, unlimited, or a mix.
 */
export const ServiceSupplyType = {
  GuaranteedSupply: 'guaranteedSupply',
  UnlimitedSupply: 'unlimitedSupply',
  MixedSupply: 'mixedSupply',
} as const;
export type ServiceSupplyType = (typeof ServiceSupplyType)[keyof typeof ServiceSupplyType];
