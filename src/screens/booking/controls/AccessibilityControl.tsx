import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import { parseAccessibilityFeatureMapToArray } from '@/app/booking/accessibilityFeatureCounts';
import { ScreenName } from '@/app/navigation/ScreenName';
import { LanguageHelper } from '@/app/texts/LanguageHelper';
import { st } from '@/app/texts/st';
import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import { CardIconAction } from './CardIconAction';
import type { ControlProps } from './RideOptionsControls';

const texts = st.components.rideOptionsCardBody;

export const AccessibilityControl = observer(
  ({
    estimateInputStore,
    estimatesUserInput,
    isDisabled,
    serviceAccessibilityFeatures,
  }: ControlProps & { serviceAccessibilityFeatures: AccessibilityFeature[] }) => {
    const navigation = useNavigation();
    const features = parseAccessibilityFeatureMapToArray(estimatesUserInput.accessibilityFeatures);
    const title = getAccessibilityTitle(features.reduce((sum, { count }) => sum + count, 0));

    return (
      <CardIconAction
        testID="accessibilityIconAction"
        icon="wheelchair"
        title={title}
        accessibilityLabel={texts.accessibilityLabelFilter()}
        accessibilityHint={texts.accessibilityHintFilter()}
        accessibilityValue={title}
        isDisabled={isDisabled}
        onPress={() => {
          AnalyticsHelper.track(EventName.RideOptionsEventA11y);
          navigation.navigate(ScreenName.EstimateAccessibilityOptions, {
            estimateInputStore,
            serviceAccessibilityFeatures,
            accessibilityFeatures: features,
          });
        }}
      />
    );
  },
);

function getAccessibilityTitle(count: number): string {
  if (count === 0) return texts.accessibility();
  const noun =
    count > 1 ? texts.accessibilityRequirement_plural() : texts.accessibilityRequirement();
  return LanguageHelper.getFormattedCount(noun, count);
}
