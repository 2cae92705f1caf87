import { FeatureFlag } from '@/app/features/FeatureFlag';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';

import type { PartnerCost } from '@/domain/records/PartnerCost';
import { LyftRideType } from './LyftRideType';

/** Whether the organisation offers rides of the ride-hailing partner beside its own. */
export const isLyftPassLinkEnabled = (): boolean =>
  AuthenticatorHelper.hasFeatureFlag(FeatureFlag.LyftPassLink);

/** The partner has several kinds of rides. The pass is for one of them. */
export const findLyftPassCost = (costs: readonly PartnerCost[]): PartnerCost | undefined =>
  costs.find(({ ride_type }) => ride_type === LyftRideType.Lyft);

interface PartnerCosts {
  lyftEstimates: readonly PartnerCost[];
}

export const isLyftEstimateAvailable = ({ lyftEstimates }: PartnerCosts): boolean =>
  findLyftPassCost(lyftEstimates) !== undefined;

/** Whether riders can choose the pass. */
export const isLyftPassOffered = (store: PartnerCosts): boolean =>
  isLyftPassLinkEnabled() && isLyftEstimateAvailable(store);
