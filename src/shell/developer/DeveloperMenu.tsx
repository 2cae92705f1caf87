/*
 * Connects the developer menu with navigation, giving its view a callback for each screen it can
 * open.
 */
import { useNavigation } from '@react-navigation/native';
import type { NoParams } from '@/app/navigation/NoParams';
import { ScreenName } from '@/app/navigation/ScreenName';
import { DeveloperMenuView } from './DeveloperMenuView';

/**
 * Adds the route to React Navigation's global types, so that navigate calls with its name are
 * checked.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.DeveloperMenu]: NoParams;
    }
  }
}

export const DeveloperMenu = () => {
  const navigation = useNavigation();
  return (
    <DeveloperMenuView
      handleNavigateHostSelect={() => navigation.navigate(ScreenName.DeveloperHostSelect, {})}
      handleNavigateReviewerLogin={() => navigation.navigate(ScreenName.DeveloperReviewerLogin, {})}
    />
  );
};
