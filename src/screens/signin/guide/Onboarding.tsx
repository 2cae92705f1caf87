import { useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { useLeave } from '@/ui/navigation/useLeave';
import { OnboardingView } from './OnboardingView';

interface OnboardingParams {
  /** What the rider was about to do, carried out once the guide is finished. */
  onFinish?: () => void;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.Onboarding]: OnboardingParams | undefined;
    }
  }
}

export const Onboarding = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.Onboarding>>();
  return <OnboardingView {...params} handleDismiss={useLeave()} />;
};
