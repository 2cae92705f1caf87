import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { UserMeHelper } from '@/app/signin/UserMeHelper';
import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import type { RiderType } from '@/domain/enumerations/RiderType';
import type { Rider } from '@/domain/records/Rider';
import type { EstimateInputStore } from './EstimateInputStore';
import type { EstimateStore } from './EstimateStore';

/** What the rider always needs, beside what the services offer. Call it while an `observer` draws. */
export const useDefaultRideOptions = () => {
  const rider = AuthenticatorHelper.getRider();

  /** Sends the changes alone: the rest of the record may have been corrected elsewhere meanwhile. */
  const updateUser = async (changes: Partial<Rider>): Promise<void> => {
    // The number has a way of its own, with a code to confirm it.
    const { phoneNumber: _, ...profile } = changes;
    await UserMeHelper.updateUserProfile(profile);
  };

  /** The rider's own types that this booking has, then the services'. */
  const getServicesRiderTypes = (
    { estimateInput }: EstimateInputStore,
    { servicesRiderTypes }: EstimateStore,
  ): RiderType[] => {
    const isBooked = (wanted: RiderType) =>
      estimateInput?.riders?.some(({ type, count }) => type === wanted && count > 0);
    const own = (rider.defaultRiders ?? []).map(({ type }) => type).filter(isBooked);
    return [...new Set([...own, ...servicesRiderTypes])];
  };

  const getServicesAccessibilityFeatures = (
    { estimateInput }: EstimateInputStore,
    { servicesAccessibilityFeatures }: EstimateStore,
  ): AccessibilityFeature[] => {
    const isBooked = (type: AccessibilityFeature) =>
      (estimateInput?.accessibilityFeatures?.[type] ?? 0) > 0;
    const own = (rider.defaultAccessibilityFeatures ?? []).map(({ type }) => type).filter(isBooked);
    return [...new Set([...own, ...servicesAccessibilityFeatures])];
  };

  return { updateUser, getServicesRiderTypes, getServicesAccessibilityFeatures };
};
