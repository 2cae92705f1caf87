import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { OnboardingStore } from '@/app/onboarding/OnboardingStore';
import { st } from '@/app/texts/st';
import { TouchableButtonWrapper } from '@/ui/buttons/TouchableButtonWrapper';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Text } from '@/ui/text/Text';
import { WebColors } from '@/ui/theme/WebColors';
import { OnboardingTooltip } from './OnboardingTooltip';

const texts = st.components.searchBar;

interface Props {
  onPress: () => void;
  /** The chip stands below the search field, not beside it. */
  isStacked: boolean;
}

/** For riders who plan ahead: they choose the time first and the places after it. */
export const HomeScheduleChip = observer(({ onPress, isStacked }: Props) => (
  <OnboardingTooltip
    isBelow={isStacked}
    hide={!OnboardingStore.shouldShowOnboardingTooltip()}
    text={texts.onboardingTooltip()}
    onTooltipTap={() => OnboardingStore.setShowOnboardingTooltip(false)}
  >
    <TouchableButtonWrapper onPress={onPress} testID="scheduleChip" style={styles.chip}>
      <FontAwesomeIconWrapper icon="clock" size={20} color={WebColors.backgroundInvertedPrimary} />
      <Text>{texts.schedulePlaceholder()}</Text>
    </TouchableButtonWrapper>
  </OnboardingTooltip>
));

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    margin: 5,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: WebColors.borderPrimary,
  },
});
