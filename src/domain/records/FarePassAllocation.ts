import type { FarePassAllocationStatus } from '@/domain/enumerations/FarePassAllocationStatus';
import type { FarePass } from './FarePass';

/** A pass that the rider holds. An active one that starts later is upcoming. */
export type FarePassAllocation = {
  id: string;
  farePass: FarePass;
  status: FarePassAllocationStatus;
  startTs: number | null;
  endTs: number | null;
  amountRedeemed?: number;
  chargeId?: string;
  notes?: string;
  createdAt: number;
};
