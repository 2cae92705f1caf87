import { useNavigation } from '@react-navigation/native';
import type { NoParams } from '@/app/navigation/NoParams';
import { ScreenName } from '@/app/navigation/ScreenName';
import { FarePassListView } from './FarePassListView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.FarePassList]: NoParams;
    }
  }
}

/** The rider's passes, and those on sale. */
export const FarePassList = () => {
  const navigation = useNavigation();

  return (
    <FarePassListView
      handleNavigateFarePassHistoryList={() => navigation.navigate(ScreenName.FarePassHistoryList)}
      handleNavigateViewFarePass={(params) => navigation.navigate(ScreenName.ViewFarePass, params)}
    />
  );
};
