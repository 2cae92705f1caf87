import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import { ReviewStore } from '@/app/reviews/ReviewStore';
import { ReviewForm } from './ReviewForm';
import type { ReviewParams } from './ReviewParams';
import { useHeldScreen } from './useHeldScreen';
import { useLetGo } from './useLetGo';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.Review]: ReviewParams;
    }
  }
}

/** How the rider liked a ride. */
export const ReviewScreen = () => {
  const navigation = useNavigation();
  const { request, canRiderTip } = useRoute<RouteOf<typeof ScreenName.Review>>().params;
  const letGo = useLetGo();
  useHeldScreen(canRiderTip);
  useEffect(() => ReviewStore.clear, []);

  return (
    <ReviewForm
      request={request}
      // Not the way back, which may be barred.
      handleDismiss={() => {
        if (navigation.isFocused()) navigation.dispatch(StackActions.pop());
      }}
      // In place of the review: whoever goes back from the tip has sent it already.
      handleNavigateAddTip={(title) => {
        const params = { request, canRiderTip, title };
        navigation.dispatch(StackActions.replace(ScreenName.AddTip, params));
      }}
      onFailure={letGo}
    />
  );
};
