import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { getTripTimePath } from '@/app/booking/getTripTimePath';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { OnboardingStore } from '@/app/onboarding/OnboardingStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { textScale } from '@/device/textScale';
import type { SearchRouteState } from '@/screens/search/SearchRouteState';
import { TouchableButtonWrapper } from '@/ui/buttons/TouchableButtonWrapper';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { floatingShadow } from '@/ui/map-controls/floatingShadow';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { Text } from '@/ui/text/Text';
import { WebColors } from '@/ui/theme/WebColors';
import { clearUserInputs } from './clearUserInputs';
import { findOrigin } from '@/app/suggestions/findOrigin';
import { HomeScheduleChip } from './HomeScheduleChip';
import { usePendingPress } from '@/ui/state/usePendingPress';

const texts = st.components.searchBar;

interface Props {
  handleNavigateOnboarding: (params: { onFinish: () => void }) => void;
  navigateToSearch: (state?: SearchRouteState) => void;
  estimateInputStore: EstimateInputStore;
}

export const HomeSearchBar = observer(
  ({ handleNavigateOnboarding, navigateToSearch, estimateInputStore }: Props) => {
    const navigateToScreen = useNavigateToScreen();
    const { pendingKey, leadOnWith } = usePendingPress();
    const isBusy = pendingKey !== null;
    const isStacked = textScale.useTextScale() > 1.2;

    const goToSearch = () =>
      leadOnWith('search', findOrigin, (originSuggestion) =>
        navigateToSearch(originSuggestion ? { originSuggestion } : undefined),
      );

    const handleSearch = () => {
      clearUserInputs(estimateInputStore);
      if (OnboardingStore.shouldShowOnboardingBeforeTrip()) {
        handleNavigateOnboarding({ onFinish: goToSearch });
      } else void goToSearch();
    };

    const goToSchedule = () =>
      navigateToScreen(getTripTimePath(), { state: { scheduleFirst: true } });

    const handleSchedule = () => {
      clearUserInputs(estimateInputStore);
      OnboardingStore.setShowOnboardingTooltip(false);
      if (OnboardingStore.shouldShowOnboardingBeforeTrip()) {
        handleNavigateOnboarding({ onFinish: goToSchedule });
        return;
      }
      estimateInputStore.setEstimateInput({});
      goToSchedule();
    };

    return (
      <View style={[styles.bar, isStacked && styles.stacked]}>
        <TouchableButtonWrapper
          label={texts.searchAccessibilityLabel()}
          disabled={isBusy}
          busy={isBusy}
          onPress={handleSearch}
          testID="searchBar"
          style={styles.search}
        >
          <View style={styles.glyph}>
            {isBusy ? (
              <ActivityIndicator color={WebColors.backgroundInvertedPrimary} />
            ) : (
              <FontAwesomeIconWrapper
                icon="magnifying-glass"
                size={20}
                color={WebColors.backgroundInvertedPrimary}
              />
            )}
          </View>
          <Text variant="formTitle" flexShrink1 numberOfLines={2} adjustsFontSizeToFit>
            {texts.searchPlaceholder()}
          </Text>
        </TouchableButtonWrapper>
        {AuthenticatorHelper.hasFeatureFlag(FeatureFlag.RiderNewScheduleButton) && (
          <HomeScheduleChip onPress={handleSchedule} isStacked={isStacked} />
        )}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    borderWidth: 1,
    borderRadius: 28,
    borderColor: WebColors.borderPrimary,
    backgroundColor: WebColors.backgroundPrimary,
    ...floatingShadow,
    shadowOpacity: 0.1,
    elevation: 2,
  },
  stacked: { flexDirection: 'column', alignItems: 'flex-start' },
  search: {
    flexGrow: 1,
    flexShrink: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 54,
    paddingHorizontal: 18,
  },
  glyph: { width: 20 },
});
