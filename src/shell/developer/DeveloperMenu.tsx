import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { ScreenName } from '@/app/navigation/ScreenName';
import { DeveloperMenuView } from './DeveloperMenuView';

export const DeveloperMenu = () => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return (
    <DeveloperMenuView
      handleNavigateHostSelect={() => navigation.navigate(ScreenName.DeveloperHostSelect, {})}
      handleNavigateReviewerLogin={() => navigation.navigate(ScreenName.DeveloperReviewerLogin, {})}
    />
  );
};
