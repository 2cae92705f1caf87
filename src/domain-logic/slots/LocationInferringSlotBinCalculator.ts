import type { Slot, SlotBin } from './Slot';
import { SlotBinCalculator } from './SlotBinCalculator';
import { SlotListLocationExtractor } from './SlotListLocationExtractor';

/** Gives the start and the end of a duty the locations they lack, then bins. */
export class LocationInferringSlotBinCalculator {
  /** No bins when no slot has a location. */
  static binByGeohash(slots: readonly Slot[]): SlotBin[] {
    return SlotBinCalculator.binByGeohash(SlotListLocationExtractor.populateLocations(slots));
  }
}
