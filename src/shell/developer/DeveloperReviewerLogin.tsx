/*
 * Connects the reviewer login with navigation, with one way out for a complete account and one for
 * an account that still needs a profile.
 */
import { useNavigation } from '@react-navigation/native';
import type { NoParams } from '@/app/navigation/NoParams';
import { ScreenName } from '@/app/navigation/ScreenName';
import { DeveloperReviewerLoginView } from './DeveloperReviewerLoginView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.DeveloperReviewerLogin]: NoParams;
    }
  }
}

/**
 * Home replaces the parent's whole history, so no step back returns to the login. The profile
 * screen is opened by a plain navigate, nested in its group.
 */
export const DeveloperReviewerLogin = () => {
  const navigation = useNavigation();
  return (
    <DeveloperReviewerLoginView
      handleNavigateReplaceRootHome={() =>
        navigation
          .getParent()
          ?.reset({ index: 0, routes: [{ name: ScreenName.RootHome, params: {} }] })
      }
      handleNavigateSetProfile={(params) =>
        navigation.navigate(ScreenName.GroupAccount, { screen: ScreenName.SetProfile, params })
      }
    />
  );
};
