import type { SlotType } from '@/domain/enumerations/SlotType';
import type { Point } from '@/domain/records/Geometry';

/** One entry of a vehicle's schedule. An empty text counts as absent. */
export type Slot = {
  id?: string | null;
  type: SlotType;
  scheduledTs?: number | null;
  scheduledLocation?: Point | null;
  /** Of pickups and drop-offs. */
  requestId?: string | null;
  dutyId?: string | null;
  driverBreakId?: string | null;
};

/** Slots that a vehicle serves one after the other at one place, that of the first. */
export type SlotBin = { location?: Point | null; slots: Slot[] };
