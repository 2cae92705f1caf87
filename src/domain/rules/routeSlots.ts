import { SlotType } from '@/domain/enumerations/SlotType';

/** A stop of a route that is being optimised. */
export type RouteSlot = { slotType: SlotType; requestId?: string | null };
/** A duty's route: `stops` are the slots between its start and its end. */
export type DutyRoute<S extends RouteSlot = RouteSlot> = { start: S; stops: S[]; end?: S | null };

export function isTerminalSlot({ slotType }: RouteSlot): boolean {
  return slotType === SlotType.StartLocation || slotType === SlotType.EndLocation;
}

export function isMatchedRequestSlot({ slotType }: RouteSlot): boolean {
  return slotType === SlotType.Pickup || slotType === SlotType.Dropoff;
}

export function isIntermediateSlot(slot: RouteSlot): boolean {
  return (
    isMatchedRequestSlot(slot) ||
    slot.slotType === SlotType.RouteStop ||
    slot.slotType === SlotType.DriverBreak
  );
}

/** Only pickups and drop-offs serve a request, whatever else carries an id. */
export function getRequestId(slot: RouteSlot): string | undefined {
  return isMatchedRequestSlot(slot) ? (slot.requestId ?? undefined) : undefined;
}

export function getAllSlots<S extends RouteSlot>({ start, stops, end }: DutyRoute<S>): S[] {
  return end ? [start, ...stops, end] : [start, ...stops];
}
