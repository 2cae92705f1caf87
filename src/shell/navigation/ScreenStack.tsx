import type { NavigatorScreenParams } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentProps, ComponentType } from 'react';
import type { ScreenName } from '@/app/navigation/ScreenName';
import type { ScreenRoute } from '@/ui/navigation/NavigationSubscreenHeader';

const Stack = createStackNavigator();

export interface StackScreen<Name extends ScreenName = ScreenName> {
  name: Name;
  getComponent: () => ComponentType;
  options?: ScreenOptions;
}
export type ScreenOptions =
  StackNavigationOptions | ((given: { route: ScreenRoute }) => StackNavigationOptions);

/** What a nested stack is opened with: one of its screens, and what that screen takes. */
export type StackParams<Screens extends readonly StackScreen[]> = NavigatorScreenParams<
  Pick<
    ReactNavigation.RootParamList,
    Extract<keyof ReactNavigation.RootParamList, Screens[number]['name']>
  >
>;

interface Props {
  screens: readonly StackScreen[];
  screenOptions?: ScreenOptions;
}

/** A stack navigator of the listed screens; the first is the one it opens on. */
export const ScreenStack = ({ screens, screenOptions }: Props) => (
  <Stack.Navigator screenOptions={screenOptions} UNSTABLE_router={returnToOpenScreens}>
    {screens.map((screen) => (
      <Stack.Screen key={screen.name} {...screen} />
    ))}
  </Stack.Navigator>
);

type Navigator = ComponentProps<typeof Stack.Navigator>;

/**
 * Navigating to a screen that is open beneath closes what lies above it. Without this the home hub
 * would be opened a second time over the trip that leads back to it.
 */
const returnToOpenScreens: Navigator['UNSTABLE_router'] = (router) => ({
  getStateForAction: (state, action, options) =>
    router.getStateForAction(state, withPop(action), options),
});

function withPop<Action extends { type: string; payload?: object }>(action: Action): Action {
  if (action.type !== 'NAVIGATE') return action;

  const payload: { pop?: boolean } = action.payload ?? {};
  return { ...action, payload: { ...payload, pop: payload.pop ?? true } };
}
