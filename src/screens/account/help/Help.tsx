import { useNavigation } from '@react-navigation/native';
import type { NoParams } from '@/app/navigation/NoParams';
import { ScreenName } from '@/app/navigation/ScreenName';
import { HelpView } from './HelpView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.Help]: NoParams;
    }
  }
}

export const Help = () => {
  const navigation = useNavigation();
  return (
    <HelpView handleNavigateOnboarding={() => navigation.navigate(ScreenName.Onboarding, {})} />
  );
};
