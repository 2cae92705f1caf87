import { FeatureFlag } from '@/app/features/FeatureFlag';
import { Pathname } from '@/app/navigation/Pathname';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';

/** Where riders say when they travel: organisations have the older or the newer screen for it. */
export const getTripTimePath = (): Pathname =>
  AuthenticatorHelper.hasFeatureFlag(FeatureFlag.RiderNewScheduleTripFlow)
    ? Pathname.SelectTripTime
    : Pathname.ScheduleEstimate;
