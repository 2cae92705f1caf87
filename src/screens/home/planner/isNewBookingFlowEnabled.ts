import { FeatureFlag } from '@/app/features/FeatureFlag';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';

export const isNewBookingFlowEnabled = (): boolean =>
  AuthenticatorHelper.hasFeatureFlag(FeatureFlag.UpdatedRiderInterface);
