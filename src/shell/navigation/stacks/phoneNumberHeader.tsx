import type { StackNavigationOptions } from '@react-navigation/stack';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { textScale } from '@/device/textScale';
import { NavigationScreenHeaderButton } from '@/ui/navigation/NavigationScreenHeaderButton';
import { NavigationScreenTitle } from '@/ui/navigation/NavigationScreenTitle';
import { NavigatorSettings } from '@/ui/navigation/NavigatorSettings';
import { FILLING } from '@/ui/theme/screenOptions';

/** The navigator's own header, with the app's title and button in it. */
export const phoneNumberHeader = (title: string, nopad = true): StackNavigationOptions => ({
  headerLeft: () => <NavigationScreenHeaderButton />,
  headerTitle: () => <NavigationScreenTitle title={title} nopad={nopad} />,
  headerTitleAlign: NavigatorSettings.headerTitleAlign,
  headerStatusBarHeight: NavigatorSettings.headerStatusBarHeight,
  cardStyle: FILLING,
});

/** The navigator's header has a fixed height, which cuts large titles: these get a higher one. */
export const useRoomForLargeTitles = (): StackNavigationOptions => {
  const scale = Math.min(textScale.useTextScale(), 2);
  const { top } = useSafeAreaInsets();
  return scale > 1 ? { headerStyle: { height: top + 2 * LINE_HEIGHT * scale + 16 } } : {};
};

const LINE_HEIGHT = 20;
