import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { UserMeHelper } from '@/app/signin/UserMeHelper';
import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import { RiderType } from '@/domain/enumerations/RiderType';
import type { Count } from '@/domain/records/Count';
import type { Rider } from '@/domain/records/Rider';
import { parseAccessibilityFeatureMapToArray } from './accessibilityFeatureCounts';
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

  const getServicesRiderTypes = (
    { estimateInput }: EstimateInputStore,
    { servicesRiderTypes }: EstimateStore,
  ): RiderType[] => {
    // Somebody has to travel: whoever takes a rider back needs another kind in their place.
    const offered = servicesRiderTypes.length > 0 ? servicesRiderTypes : [RiderType.Adult];
    return listTypes(rider.defaultRiders, offered, estimateInput?.riders);
  };

  const getServicesAccessibilityFeatures = (
    { estimateInput }: EstimateInputStore,
    { servicesAccessibilityFeatures }: EstimateStore,
  ): AccessibilityFeature[] =>
    listTypes(
      rider.defaultAccessibilityFeatures,
      servicesAccessibilityFeatures,
      parseAccessibilityFeatureMapToArray(estimateInput?.accessibilityFeatures),
    );

  return { updateUser, getServicesRiderTypes, getServicesAccessibilityFeatures };
};

/**
 * The usual types that this booking has, then the services'. Last, what else the booking has: if no
 * service takes that, the rider must be able to take it back.
 */
function listTypes<Type extends string>(
  usual: readonly Count<Type>[] | null | undefined,
  offered: readonly Type[],
  counts: readonly Count<Type>[] = [],
): Type[] {
  const booked = counts.filter(({ count }) => count > 0).map(({ type }) => type);
  const own = (usual ?? []).map(({ type }) => type).filter((type) => booked.includes(type));
  return [...new Set([...own, ...offered, ...booked])];
}
