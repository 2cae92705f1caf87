import { parseAccessibilityFeatureArrayToMap } from '@/app/booking/accessibilityFeatureCounts';
import type { AccessibilityFeatureMap } from '@/app/booking/EstimateInput';
import { RequestHelper } from '@/app/rides/RequestHelper';
import { st } from '@/app/texts/st';
import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import type { Count } from '@/domain/records/Count';
import { Text } from '@/ui/text/Text';
import { isMultimodalEnabled } from '../RideOptionsHelpers';
import { CounterForm } from './CounterForm';

const texts = st.components.editAccessibility;

interface Props {
  serviceAccessibilityFeatures: readonly AccessibilityFeature[];
  accessibilityFeatures: readonly Count<AccessibilityFeature>[];
  isConfirming?: boolean;
  onSubmit: (features: AccessibilityFeatureMap) => void;
}

export const EstimateAccessibilityOptionsForm = ({
  serviceAccessibilityFeatures,
  accessibilityFeatures,
  isConfirming,
  onSubmit,
}: Props) => (
  <CounterForm
    types={serviceAccessibilityFeatures}
    counts={accessibilityFeatures}
    getLabel={(type) => RequestHelper.accessibilityTypeToString({ type, count: 1 })}
    title={texts.subtitle()}
    buttonTitle={texts.buttonTitle()}
    isConfirming={isConfirming}
    onSubmit={(counts) => onSubmit(parseAccessibilityFeatureArrayToMap(counts))}
  >
    {isMultimodalEnabled() && <Text variant="secondary">{texts.description()}</Text>}
  </CounterForm>
);
