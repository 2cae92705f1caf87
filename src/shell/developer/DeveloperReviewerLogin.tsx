import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { ScreenName } from '@/app/navigation/ScreenName';
import { DeveloperReviewerLoginView } from './DeveloperReviewerLoginView';

export const DeveloperReviewerLogin = () => {
  const root = useNavigation<NavigationProp<ParamListBase>>().getParent();
  return (
    <DeveloperReviewerLoginView
      handleNavigateReplaceRootHome={() =>
        root?.reset({ index: 0, routes: [{ name: ScreenName.RootHome, params: {} }] })
      }
      handleNavigateSetProfile={(params) =>
        root?.navigate(ScreenName.GroupAccount, { screen: ScreenName.SetProfile, params })
      }
    />
  );
};
