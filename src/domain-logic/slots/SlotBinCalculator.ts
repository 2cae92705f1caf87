import { SlotType } from '@/domain/enumerations/SlotType';
import { MetadataError } from '@/domain/errors/MetadataError';
import { geohash } from '@/domain/geography/pointEquality';
import type { Point } from '@/domain/records/Geometry';
import type { Slot, SlotBin } from './Slot';

/** Joins neighbours in the schedule that lie in one geohash cell. */
export class SlotBinCalculator {
  /** A driver's break has a bin to itself. */
  static binByGeohash(slots: readonly Slot[]): SlotBin[] {
    const bins: SlotBin[] = [];
    let previous: { cell: string; type: SlotType } | undefined;
    for (const slot of slots) {
      const cell = SlotBinCalculator.geohashSlot(slot);
      const isJoining =
        previous?.cell === cell &&
        slot.type !== SlotType.DriverBreak &&
        previous.type !== SlotType.DriverBreak;
      if (isJoining) bins.at(-1)?.slots.push(slot);
      else bins.push({ location: slot.scheduledLocation, slots: [slot] });
      previous = { cell, type: slot.type };
    }
    return bins;
  }

  static geohashSlot(slot: Slot): string {
    SlotBinCalculator.validateScheduledLocation(slot);
    return geohash(slot.scheduledLocation);
  }

  static validateScheduledLocation(slot: Slot): asserts slot is LocatedSlot {
    if (!slot.scheduledLocation) {
      throw new MetadataError('every slot should have a scheduled location', { slot });
    }
  }
}

type LocatedSlot = Slot & { scheduledLocation: Point };
