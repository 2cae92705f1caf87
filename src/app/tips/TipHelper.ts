import { st } from '@/app/texts/st';
import { formatDayAccordingToOrg } from '@/app/time/organizationTime';
import { TipValidation } from '@/domain/currency/TipValidation';
import { TipPolicyType } from '@/domain/enumerations/TipPolicyType';
import type { Fare } from '@/domain/records/Fare';
import type { Request } from '@/domain/records/Request';
import type { TipPolicy } from '@/domain/records/TipPolicy';
import { TipPolicyStore } from './TipPolicyStore';
import { TipStore } from './TipStore';

type TippedRequest = Pick<Request, 'id' | 'serviceId' | 'fare'>;

/** Whether and how much a rider can tip. Amounts are in minor units, percentages those of the fare's cost. */
export class TipHelper {
  static async checkRiderCanTip(request: TippedRequest): Promise<boolean> {
    const tip = await TipStore.getTipResponse(request.id);
    const isValid = await TipHelper.isTipPolicyValid(request);
    return !tip && isValid;
  }

  /** The smallest percentage must be worth what the payment processor takes. */
  static async isTipPolicyValid(request: TippedRequest): Promise<boolean> {
    const policy = await TipPolicyStore.getTipPolicyResponse(request);
    if (!policy) return false;
    if (policy.type !== TipPolicyType.PercentageOnly) return true;

    const { cost, currency } = request.fare;
    const percentage = policy.smallestTipPercentageSuggestion ?? 0;
    const smallest = TipHelper.getTipAmountFromPercentage(cost, percentage);
    return !TipValidation.isAmountBelowMinimum(smallest, currency);
  }

  /** What a suggestion is worth. Null: the policy doesn't make it. */
  static getButtonTipValue(
    { cost }: Pick<Fare, 'cost'>,
    policy: Pick<TipPolicy, 'type' | 'switchToPercentageThreshold'>,
    fixedAmount: number | null | undefined,
    percentage: number | null | undefined,
  ): number | null {
    if (TipHelper.shouldShowPercentage(cost, policy)) {
      return percentage ? Math.round(cost * (percentage / 100)) : null;
    }
    const isFixed =
      policy.type === TipPolicyType.FixedOnly || policy.type === TipPolicyType.PercentageThreshold;
    return isFixed ? (fixedAmount ?? null) : null;
  }

  static shouldShowPercentage(
    fareCost: number,
    {
      type,
      switchToPercentageThreshold: threshold,
    }: Pick<TipPolicy, 'type' | 'switchToPercentageThreshold'>,
  ): boolean {
    if (type === TipPolicyType.PercentageOnly) return true;
    return type === TipPolicyType.PercentageThreshold && !!threshold && fareCost >= threshold;
  }

  static getTipAmountFromPercentage(fareCost: number, percentage: number): number {
    return Math.ceil(fareCost * (percentage / 100));
  }

  /** For a free ride, every tip counts as 0 %. */
  static tipPercentage(fareCost: number, amount: number): string {
    return fareCost ? Math.round((100 * amount) / fareCost).toFixed(0) : '0';
  }

  /** The day of the ride, where it is known. */
  static getTipScreenTitle(
    { scheduledPickupTs }: Pick<Request, 'scheduledPickupTs'>,
    isCustomTip: boolean,
  ): string {
    if (scheduledPickupTs) {
      return formatDayAccordingToOrg(scheduledPickupTs, 'll');
    }
    return isCustomTip ? st.screens.tip.customTipTitle() : st.screens.tip.addATipTitle();
  }
}
