import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { ReviewParams } from '../review/ReviewParams';
import { CustomTipView } from './CustomTipView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.CustomTipScreen]: ReviewParams & { tipAmount: number };
    }
  }
}

/** Takes a tip that no suggestion names. */
export const CustomTipScreen = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteOf<typeof ScreenName.CustomTipScreen>>();

  return (
    <CustomTipView
      fare={params.request.fare}
      onAddTip={(tipAmount) =>
        navigation.dispatch(StackActions.replace(ScreenName.AddCustomTip, { ...params, tipAmount }))
      }
    />
  );
};
