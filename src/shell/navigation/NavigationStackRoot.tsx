import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { routingInstrumentation } from '@/app/errors/routingInstrumentation';
import { NavigationStateHelper } from '@/app/navigation/NavigationStateHelper';
import { RootNavigation } from '@/app/navigation/RootNavigation';
import { backButton } from '@/device/backButton';
import { hiddenScreens } from '@/device/hiddenScreens';
import { KeyboardProvider } from '@/device/keyboardSafety';
import { colors } from '@/ui/theme/colors';
import { FILLING } from '@/ui/theme/screenOptions';
import { rootScreens } from './rootScreens';
import { ScreenStack } from './ScreenStack';

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.white } };

const goBack = () => {
  const canGoBack = RootNavigation.navigationRef.canGoBack();
  if (canGoBack) RootNavigation.navigationRef.goBack();
  return canGoBack;
};

const getScreenName = () => RootNavigation.navigationRef.getCurrentRoute()?.name ?? '';

/**
 * The outer layer of navigation. Its container takes no links: the parameters of routes hold live
 * objects, which no address can give, and any page could open any screen with what it likes.
 */
export const NavigationStackRoot = observer(({ isLoggedIn }: { isLoggedIn: boolean }) => {
  const [initialState] = useState(() => NavigationStateHelper.getInitialState(isLoggedIn));
  const lastScreen = useRef('');

  // The container listens to a phone's own button alone.
  useEffect(() => backButton.subscribe(goBack), []);

  const recordScreen = async () => {
    const screen = getScreenName();
    if (screen === lastScreen.current) return;

    await AnalyticsHelper.setScreen(screen);
    lastScreen.current = screen;
  };

  return (
    <KeyboardProvider>
      <ActionSheetProvider>
        <NavigationContainer
          ref={RootNavigation.navigationRef}
          initialState={initialState}
          theme={theme}
          documentTitle={{ enabled: false }}
          onReady={() => {
            routingInstrumentation.registerNavigationContainer(RootNavigation.navigationRef);
            lastScreen.current = getScreenName();
          }}
          onStateChange={() => {
            // The next change of screen tries again.
            void recordScreen().catch(() => {});
          }}
        >
          <ScreenStack
            screens={rootScreens}
            screenOptions={{
              ...hiddenScreens.options,
              presentation: 'modal',
              headerShown: false,
              cardStyle: FILLING,
            }}
          />
        </NavigationContainer>
      </ActionSheetProvider>
    </KeyboardProvider>
  );
});
