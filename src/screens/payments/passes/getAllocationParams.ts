import { FarePassScreenStateType } from '@/app/navigation/FarePassScreenStateType';
import type { FarePassAllocation } from '@/domain/records/FarePassAllocation';
import type { FarePassParams } from './FarePass';
import { getFarePassName } from './getFarePassName';

/** Opens the pass screen on a pass that the rider holds or held. */
export const getAllocationParams = (allocation: FarePassAllocation): FarePassParams => ({
  farePassName: getFarePassName(allocation.farePass, allocation),
  state: { type: FarePassScreenStateType.FarePassAllocation, allocationId: allocation.id },
});
