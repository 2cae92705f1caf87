// The rules of dispatch as their users outside see them. Each folder's own index loads less.
export * from './boarding/BoardingTimeCalculator';
export * from './bumping/BumpingConstraintCalculator';
export * from './clustering/ClusterCenterInitializer';
export * from './clustering/WeightedDistributionSampler';
export * from './clustering/WeightedKmeans';
export * from './clustering/WeightedKmeansUtils';
export * from './logging/ContextIndex';
export * from './logging/LoggingIndex';
export * from './random/Random';
export type * from './request/Request';
export * from './request/RequestIndex';
export type * from './slots/Slot';
export * from './slots/SlotsIndex';
export type * from './slots/timeConstraints';
export { OffsetDirection, TimeConstraintType } from './slots/timeConstraints';
