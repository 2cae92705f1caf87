import { SlotType } from '@/domain/enumerations/SlotType';
import { MetadataError } from '@/domain/errors/MetadataError';
import type { Slot } from './Slot';
import { OffsetDirection, type RelativeTimeConstraint } from './timeConstraints';

/**
 * The pickup and the drop-off of a request, or the start and the end of a duty, with their
 * positions in the schedule.
 */
export type SlotPair = {
  first?: Slot;
  firstIndex?: number;
  second?: Slot;
  secondIndex?: number;
};

export class SlotPairMap {
  /** By request id. */
  readonly requestPairMap = new Map<string, SlotPair>();
  /** By duty id: slots that serve no request. */
  readonly otherPairMap = new Map<string, SlotPair>();

  constructor(slots: readonly Slot[]) {
    slots.forEach((slot, at) => {
      const pairId = SlotPairMap.getSlotPairId(slot);
      const pairs = this.choosePairMap(slot);
      pairs.set(pairId, { ...pairs.get(pairId), ...getPlace(slot, at) });
    });
  }

  static getSlotPairId(slot: Slot): string {
    const pairId = slot.requestId || slot.dutyId;
    if (!pairId) throw new MetadataError('Found slot with undefined dutyId', { slot });
    return pairId;
  }

  choosePairMap(slot: Slot): Map<string, SlotPair> {
    return slot.requestId ? this.requestPairMap : this.otherPairMap;
  }

  getPairById(pairId: string): SlotPair | undefined {
    return this.requestPairMap.get(pairId) ?? this.otherPairMap.get(pairId);
  }

  getPairFor(slot: Slot): SlotPair | undefined {
    return this.getPairById(SlotPairMap.getSlotPairId(slot));
  }

  getAllRequestPairs(): SlotPair[] {
    return [...this.requestPairMap.values()];
  }

  getAllPairs(): SlotPair[] {
    return [...this.otherPairMap.values(), ...this.requestPairMap.values()];
  }

  /** The slot that the constraint is measured from. */
  getBase(
    slot: Slot,
    constraint: RelativeTimeConstraint,
  ): { baseSlot?: Slot; baseIndex?: number } | undefined {
    const pair = this.getPairFor(slot);
    if (!pair) return undefined;
    return constraint.direction === OffsetDirection.After
      ? { baseSlot: pair.first, baseIndex: pair.firstIndex }
      : { baseSlot: pair.second, baseIndex: pair.secondIndex };
  }
}

const getPlace = (slot: Slot, at: number): SlotPair => {
  switch (slot.type) {
    case SlotType.Pickup:
    case SlotType.StartLocation:
      return { first: slot, firstIndex: at };
    case SlotType.Dropoff:
    case SlotType.EndLocation:
      return { second: slot, secondIndex: at };
    default:
      return {};
  }
};
