import { FeatureFlag } from '@/app/features/FeatureFlag';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { ConditionalEligibility } from '@/domain/records/BookingOptions';

/** Whether the rider's groups let them book a service. */
export class ConditionalEligibilityHelper {
  static shouldValidateEligibility(): boolean {
    return (
      AuthenticatorHelper.hasFeatureFlag(FeatureFlag.ConditionalEligibility) &&
      !AuthenticatorHelper.hasFeatureFlag(FeatureFlag.DisableConditionalEligibilityBanner)
    );
  }

  static isEligible(eligibility: ConditionalEligibility | null | undefined): boolean {
    if (!eligibility || !ConditionalEligibilityHelper.shouldValidateEligibility()) return true;
    return (
      ConditionalEligibilityHelper.isEveryRestrictionMet(eligibility) &&
      (ConditionalEligibilityHelper.hasMetCondition(eligibility) ||
        ConditionalEligibilityHelper.conditionRequiresValidation(eligibility))
    );
  }

  static isEveryRestrictionMet({ approvals }: ConditionalEligibility): boolean {
    return approvals?.every(({ isMet }) => isMet) ?? true;
  }

  static hasMetCondition({ groupConditions }: ConditionalEligibility): boolean {
    return !groupConditions?.length || groupConditions.some(({ isMet }) => isMet);
  }

  /** What still has to be looked at counts as met until then. */
  static conditionRequiresValidation({ groupConditions }: ConditionalEligibility): boolean {
    return groupConditions?.some(({ requiresValidation }) => requiresValidation) ?? false;
  }
}
