import { useNavigation, useRoute } from '@react-navigation/native';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import { isSameAnswer } from '@/app/answers/isSameAnswer';
import type { AccessibilityFeatureMap } from '@/app/booking/EstimateInput';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import type { Count } from '@/domain/records/Count';
import { EstimateAccessibilityOptionsForm } from './EstimateAccessibilityOptionsForm';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.EstimateAccessibilityOptions]: {
        estimateInputStore: EstimateInputStore;
        serviceAccessibilityFeatures: AccessibilityFeature[];
        accessibilityFeatures: Count<AccessibilityFeature>[];
      };
    }
  }
}

/** The rider says what the vehicle must have room for. */
export const EstimateAccessibilityOptions = () => {
  const { goBack } = useNavigation();
  const { params } = useRoute<RouteOf<typeof ScreenName.EstimateAccessibilityOptions>>();
  const { estimateInputStore, ...formProps } = params;

  const handleSubmit = (accessibilityFeatures: AccessibilityFeatureMap) => {
    const input = estimateInputStore.estimateInput;
    if (input && !isSameAnswer(accessibilityFeatures, input.accessibilityFeatures ?? {})) {
      estimateInputStore.setEstimateInput({ ...input, accessibilityFeatures });
    }
    AnalyticsHelper.track(EventName.RideOptionsEventA11yConfirm, accessibilityFeatures);
    goBack();
  };

  return <EstimateAccessibilityOptionsForm {...formProps} onSubmit={handleSubmit} />;
};
