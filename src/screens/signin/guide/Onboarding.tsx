import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { OnboardingView } from './OnboardingView';

/** What the rider was about to do, carried out once the guide is finished. */
type Routes = { [ScreenName.Onboarding]: { onFinish?: () => void } | undefined };

export const Onboarding = () => {
  const { params } = useRoute<RouteProp<Routes>>();
  const navigation = useNavigation();
  return <OnboardingView {...params} handleDismiss={navigation.goBack} />;
};
