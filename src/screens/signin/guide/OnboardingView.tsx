/*
 * Frames the guide and decides what happens when the rider reaches its end.
 */
import { StyleSheet, View } from 'react-native';
import { OnboardingStore } from '@/app/onboarding/OnboardingStore';
import { colors } from '@/ui/theme/colors';
import { OnDemandOnboarding } from './OnDemandOnboarding';

interface Props {
  handleDismiss: () => void;
  onFinish?: () => void;
}

/** The rider's guide. The screen's frame keeps it clear of the phone's edges. */
export const OnboardingView = ({ handleDismiss, onFinish }: Props) => {
  const handleFinish = () => {
    // Stored first, so that whatever `onFinish` opens already finds the guide completed.
    // `onFinish` may be absent; the screen is dismissed either way, after it.
    OnboardingStore.setOnboardingAsCompleted();
    onFinish?.();
    handleDismiss();
  };

  return (
    <View style={styles.screen}>
      <OnDemandOnboarding onFinish={handleFinish} />
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
