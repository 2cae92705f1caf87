import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { NavigationStateHelper } from '@/app/navigation/NavigationStateHelper';
import { DeveloperHostSelectView } from './DeveloperHostSelectView';

export const DeveloperHostSelect = () => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return (
    <DeveloperHostSelectView
      handleNavigateRootLogin={() =>
        navigation
          .getParent()
          ?.reset({ index: 0, routes: [NavigationStateHelper.getRootLoginRoutes()] })
      }
    />
  );
};
