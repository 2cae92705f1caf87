import { FeatureFlag } from '@/app/features/FeatureFlag';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { PartnerCost } from '@/domain/records/PartnerCost';

/** Whether the organisation offers rides of the ride-hailing partner beside its own. */
export const isLyftPassLinkEnabled = (): boolean =>
  AuthenticatorHelper.hasFeatureFlag(FeatureFlag.LyftPassLink);

export const isLyftEstimateAvailable = (store: {
  lyftEstimates: readonly PartnerCost[];
}): boolean => store.lyftEstimates.length > 0;
