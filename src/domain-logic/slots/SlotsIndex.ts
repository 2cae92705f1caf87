// The schedule of a vehicle for users of this package.
export * from './EmptyVehicleSplittingSlotBinCalculator';
export * from './LocationInferringSlotBinCalculator';
export * from './SlotBinCalculator';
export * from './SlotListLocationExtractor';
export * from './SlotOrdering';
export * from './SlotPairMap';
