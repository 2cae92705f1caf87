import { ScreenName } from '@/app/navigation/ScreenName';
import type { ScreenRoute } from '@/ui/navigation/NavigationSubscreenHeader';
import { getNonDismissibleScreenOptions, getOptions } from '@/ui/theme/screenOptions';
import { framed } from '../framed';
import { readParameter, titleFrom } from '../readParameter';
import { ScreenStack, type StackParams, type StackScreen } from '../ScreenStack';

/** After a ride. Once a tip can be given, sending one ("No Tip" counts) is the way out. */
export const NavigationStackReview = () => <ScreenStack screens={screens} />;

const title = titleFrom('title');
const isLetGo = (route: ScreenRoute) => !!readParameter(route, 'isLeavable');
const isReviewLeavable = (route: ScreenRoute) =>
  isLetGo(route) || !readParameter(route, 'canRiderTip');

const screens = [
  framed(ScreenName.Review, {
    load: () =>
      (
        require('@/screens/history/review/ReviewScreen') as typeof import('@/screens/history/review/ReviewScreen')
      ).ReviewScreen,
    title,
    isDismissable: isReviewLeavable,
    options: ({ route }) => ({ ...getOptions(), gestureEnabled: isReviewLeavable(route) }),
  }),
  framed(ScreenName.AddTip, {
    load: () =>
      (require('@/screens/history/tips/AddTip') as typeof import('@/screens/history/tips/AddTip'))
        .AddTip,
    title,
    isDismissable: isLetGo,
    options: getNonDismissibleScreenOptions,
  }),
  framed(ScreenName.AddCustomTip, {
    load: () =>
      (
        require('@/screens/history/tips/AddCustomTip') as typeof import('@/screens/history/tips/AddCustomTip')
      ).AddCustomTip,
    title,
    isDismissable: isLetGo,
    options: getNonDismissibleScreenOptions,
  }),
  framed(ScreenName.CustomTipScreen, {
    load: () =>
      (
        require('@/screens/history/tips/CustomTipScreen') as typeof import('@/screens/history/tips/CustomTipScreen')
      ).CustomTipScreen,
    title,
  }),
] as const satisfies readonly StackScreen[];

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.GroupReview]: StackParams<typeof screens>;
    }
  }
}
