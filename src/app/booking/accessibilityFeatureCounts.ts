import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import type { Count } from '@/domain/records/Count';
import type { AccessibilityFeatureMap } from './EstimateInput';

/** Of several entries of one type the last one counts. */
export const parseAccessibilityFeatureArrayToMap = (
  features: readonly Count<AccessibilityFeature>[] = [],
): AccessibilityFeatureMap =>
  Object.fromEntries(features.map(({ type, count }) => [type, count] as const));

/** Without the needs that nobody has. */
export const parseAccessibilityFeatureMapToArray = (
  features: AccessibilityFeatureMap = {},
): Count<AccessibilityFeature>[] =>
  (Object.entries(features) as [AccessibilityFeature, number][])
    .filter(([type, count]) => type && count)
    .map(([type, count]) => ({ type, count }));
