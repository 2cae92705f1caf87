import { SlotType } from '@/domain/enumerations/SlotType';
import { MetadataError } from '@/domain/errors/MetadataError';
import { BoundsError } from '@/domain/errors/otherErrors';
import type { Point } from '@/domain/records/Geometry';
import type { Slot } from './Slot';

/** The start and the end of a duty may lack a location, and borrow that of a neighbour. */
export class SlotListLocationExtractor {
  /** Copies with their locations; none when no slot of the list has one. */
  static populateLocations(slots: readonly Slot[]): Slot[] {
    return SlotListLocationExtractor.extractLocations(slots).map((scheduledLocation, at) => ({
      ...(slots[at] as Slot),
      scheduledLocation,
    }));
  }

  /** One location for each slot; none when no slot of the list has one. */
  static extractLocations(slots: readonly Slot[]): Point[] {
    if (!slots.some(({ scheduledLocation }) => scheduledLocation)) return [];
    return slots.map(
      ({ scheduledLocation }, at) =>
        scheduledLocation ?? SlotListLocationExtractor.getLocationFromNeighbor(at, [...slots]),
    );
  }

  /**
   * Looks forward from a start and backward from an end. Takes the slots that it passes out of the
   * list, so that a start and an end beside each other don't send it to and fro.
   */
  static getLocationFromNeighbor(position: number, slots: Slot[]): Point {
    let index = position;
    for (let slot = slots[index]; slot; slot = slots[index]) {
      if (slot.scheduledLocation) return slot.scheduledLocation;

      slots.splice(index, 1);
      if (slot.type === SlotType.EndLocation) index -= 1;
      else if (slot.type !== SlotType.StartLocation) {
        throw new MetadataError(
          `Slot of type ${slot.type} should always have a scheduled location`,
          { slot },
        );
      }
    }
    throw new BoundsError('Array index out of bounds', { index, array: slots });
  }
}
