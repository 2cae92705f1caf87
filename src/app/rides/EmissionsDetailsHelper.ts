import { NumberFormatter } from '@/domain/NumberFormatter';
import type { Insights } from '@/domain/records/Insights';

/** Height in points of the bar that the rider's is measured against. */
export const MAX_GRAPH_HEIGHT = 150;

export class EmissionsDetailsHelper {
  /** Whether the ride saved something, and everything about it is known. */
  static isEmissionsDataValid(insights: Insights | null | undefined): insights is Insights {
    if (!insights) return false;
    const { baselineCarbonEmissions, requestCarbonEmissions, totalCarbonEmissions } = insights;
    const isComplete =
      !!baselineCarbonEmissions && !!requestCarbonEmissions && !!totalCarbonEmissions;
    return isComplete && baselineCarbonEmissions > requestCarbonEmissions;
  }

  static getEmissionsSavingPercentage(insights: Insights | null | undefined): number {
    if (!insights) return 0;
    const { baselineCarbonEmissions: baseline, requestCarbonEmissions: own } = insights;
    return NumberFormatter.decimalToRoundedPercentage((baseline - own) / baseline, 0);
  }

  static getRiderGraphHeight({ baselineCarbonEmissions, requestCarbonEmissions }: Insights) {
    return Math.round((requestCarbonEmissions / baselineCarbonEmissions) * MAX_GRAPH_HEIGHT);
  }
}
