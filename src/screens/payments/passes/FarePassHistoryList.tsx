import { useNavigation } from '@react-navigation/native';
import type { NoParams } from '@/app/navigation/NoParams';
import { ScreenName } from '@/app/navigation/ScreenName';
import { FarePassHistoryListView } from './FarePassHistoryListView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.FarePassHistoryList]: NoParams;
    }
  }
}

/** The passes that the rider can't use any more. */
export const FarePassHistoryList = () => {
  const navigation = useNavigation();

  return (
    <FarePassHistoryListView
      handleNavigateViewFarePass={(params) => navigation.navigate(ScreenName.ViewFarePass, params)}
    />
  );
};
