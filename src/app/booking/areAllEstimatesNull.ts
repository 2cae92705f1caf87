import type { EstimateService } from '@/domain/records/EstimateService';
import type { ServiceEstimate } from './ServiceEstimate';

/** Whether every service was asked and none offers anything. */
export const areAllEstimatesNull = (
  services: readonly EstimateService[],
  estimates: ReadonlyMap<string, ServiceEstimate | null>,
): boolean =>
  estimates.size === services.length && [...estimates.values()].every((each) => each === null);
