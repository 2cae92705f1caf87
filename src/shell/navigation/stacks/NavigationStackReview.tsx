import { ScreenName } from '@/app/navigation/ScreenName';
import type { ScreenRoute } from '@/ui/navigation/NavigationSubscreenHeader';
import { getNonDismissibleScreenOptions, getOptions } from '@/ui/theme/screenOptions';
import { framed } from '../framed';
import { readParameter, titleFrom } from '../readParameter';
import { ScreenStack, type StackParams, type StackScreen } from '../ScreenStack';

/** After a ride. Once a tip can be given, sending one ("No Tip" counts) is the way out. */
export const NavigationStackReview = () => <ScreenStack screens={screens} />;

const title = titleFrom('title');
const isLeavable = (route: ScreenRoute) => !readParameter(route, 'canRiderTip');

const screens = [
  framed(ScreenName.Review, {
    title,
    isDismissable: isLeavable,
    options: ({ route }) => ({ ...getOptions(), gestureEnabled: isLeavable(route) }),
  }),
  framed(ScreenName.AddTip, {
    title,
    isDismissable: false,
    options: getNonDismissibleScreenOptions,
  }),
  framed(ScreenName.AddCustomTip, {
    title,
    isDismissable: false,
    options: getNonDismissibleScreenOptions,
  }),
  framed(ScreenName.CustomTipScreen, { title }),
] as const satisfies readonly StackScreen[];

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.GroupReview]: StackParams<typeof screens>;
    }
  }
}
