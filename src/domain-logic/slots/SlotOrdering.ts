import { SlotType } from '@/domain/enumerations/SlotType';
import type { Slot } from './Slot';

export class SlotOrdering {
  /** By time, then by kind, then by id. What a slot lacks puts it last. */
  static sortSlots<S extends Slot>(slots: readonly S[]): S[] {
    return [...slots].sort(
      (one, other) =>
        compare(one.scheduledTs, other.scheduledTs) ||
        compare(
          SlotOrdering.getSlotTypeSortOrder(one.type),
          SlotOrdering.getSlotTypeSortOrder(other.type),
        ) ||
        compare(one.id || undefined, other.id || undefined),
    );
  }

  static getSlotTypeSortOrder(type: SlotType): number | undefined {
    return RANKS.get(type);
  }
}

const RANKS: ReadonlyMap<SlotType, number> = new Map([
  [SlotType.StartLocation, 0],
  [SlotType.VehicleLocation, 1],
  [SlotType.Pickup, 2],
  [SlotType.Dropoff, 3],
  [SlotType.RouteStop, 4],
  [SlotType.EndLocation, 6],
  [SlotType.DriverBreak, 7],
]);

/** Texts by code unit, whatever the language of the host. */
const compare = <T extends number | string>(
  one: T | null | undefined,
  other: T | null | undefined,
): number => {
  const isMissing = one === undefined || one === null;
  const isOtherMissing = other === undefined || other === null;
  if (isMissing || isOtherMissing) return Number(isMissing) - Number(isOtherMissing);
  return Number(one > other) - Number(one < other);
};
