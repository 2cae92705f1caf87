import { SlotType } from '@/domain/enumerations/SlotType';
import { LocationInferringSlotBinCalculator } from './LocationInferringSlotBinCalculator';
import type { Slot, SlotBin } from './Slot';

/** Also begins a new bin wherever the vehicle stands empty. */
export class EmptyVehicleSplittingSlotBinCalculator {
  /** One bin for each slot when none has a location. */
  static binByGeohash(slots: readonly Slot[]): SlotBin[] {
    const placeBins = LocationInferringSlotBinCalculator.binByGeohash(slots);
    if (placeBins.length === 0) {
      return slots.map((slot) => ({ location: slot.scheduledLocation, slots: [slot] }));
    }

    const aboard = EmptyVehicleSplittingSlotBinCalculator.getVehicleState(slots);
    const bins: SlotBin[] = [];
    for (const placeBin of placeBins) {
      placeBin.slots.forEach((slot, at) => {
        if (at > 0 && aboard.size > 0) bins.at(-1)?.slots.push(slot);
        else bins.push({ location: slot.scheduledLocation, slots: [slot] });
        serve(slot, aboard);
      });
    }
    return bins;
  }

  /** The requests whose riders are aboard when the list begins: dropped off, but not picked up. */
  static getVehicleState(slots: readonly Slot[]): Set<string> {
    const pickedUp = new Set<string>();
    const aboard = new Set<string>();
    for (const { type, requestId } of slots) {
      if (!requestId) continue;
      if (type === SlotType.Pickup) pickedUp.add(requestId);
      if (type === SlotType.Dropoff && !pickedUp.has(requestId)) aboard.add(requestId);
    }
    return aboard;
  }
}

const serve = ({ type, requestId }: Slot, aboard: Set<string>): void => {
  if (!requestId) return;
  if (type === SlotType.Pickup) aboard.add(requestId);
  if (type === SlotType.Dropoff) aboard.delete(requestId);
};
