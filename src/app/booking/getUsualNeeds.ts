import type { Rider } from '@/domain/records/Rider';
import { parseAccessibilityFeatureArrayToMap } from './accessibilityFeatureCounts';

/** With these each booking of the rider begins. */
export const getUsualNeeds = ({
  defaultRiders,
  defaultAccessibilityFeatures,
  defaultNotes,
}: Rider) => ({
  riders: defaultRiders ?? undefined,
  accessibilityFeatures: parseAccessibilityFeatureArrayToMap(defaultAccessibilityFeatures ?? []),
  notes: defaultNotes,
});
