import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useLocation } from 'react-router';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { HomeRouter } from '@/app/navigation/HomeRouter';
import { ScreenName } from '@/app/navigation/ScreenName';
import { BackButton } from './BackButton';
import { focusTrapWrapper } from './focusTrapWrapper';
import { NavigationSubscreenHeader } from './NavigationSubscreenHeader';
import { NavigatorKind } from './NavigatorKind';
import { useNavigateToScreen } from './useNavigateToScreen';

const Stack = createStackNavigator();
const TO_PREVIOUS = 'Navigates to the previous screen';

const setScreen = jest.spyOn(AnalyticsHelper, 'setScreen').mockResolvedValue();

/** Draws a screen as the last of a stack with these routes. */
const draw = async (Screen: () => React.ReactNode, ...routes: string[]) => {
  render(
    <HomeRouter>
      <NavigationContainer
        initialState={{ index: routes.length - 1, routes: routes.map((name) => ({ name })) }}
      >
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          {routes.map((name, at) => (
            <Stack.Screen key={name} name={name}>
              {() => (at === routes.length - 1 ? <Screen /> : <Text>{name}</Text>)}
            </Stack.Screen>
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </HomeRouter>,
  );
  await act(async () => {});
};
const getBackButton = () => screen.getByRole('button', { name: 'Back Button' });
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

test.each([
  { below: ScreenName.Account, props: {}, hint: 'Navigates back to the Account Screen' },
  { below: ScreenName.Account, props: { accessibilityHint: 'Leaves' }, hint: /Account/ },
  {
    below: ScreenName.Account,
    props: { accessibilityHint: 'Leaves', onPress: () => {} },
    hint: 'Leaves',
  },
  { below: ScreenName.SetProfile, props: {}, hint: TO_PREVIOUS },
  { below: ScreenName.Account, props: { navigator: NavigatorKind.Router }, hint: TO_PREVIOUS },
])('above $below a back button with $props says "$hint"', async ({ below, props, hint }) => {
  await draw(() => <BackButton {...props} />, below, ScreenName.Help);
  expect(getBackButton().props.accessibilityHint).toEqual(
    typeof hint === 'string' ? hint : expect.stringMatching(hint),
  );
});

test('a screen with another behind it goes back by its header', async () => {
  const Framed = focusTrapWrapper({ Screen: () => <Text>Questions</Text>, title: 'Help' });
  await draw(() => <Framed />, ScreenName.Account, ScreenName.Help);
  expect(screen.getByRole('header', { name: 'Help' })).toBeTruthy();

  await act(async () => fireEvent.press(getBackButton()));
  expect(screen.queryByText('Questions')).toBeNull();
});

test('two quick taps on the back button leave one screen', async () => {
  await draw(() => <BackButton />, ScreenName.Account, ScreenName.Legal, ScreenName.Help);
  const button = getBackButton();
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(screen.getByText(ScreenName.Legal)).toBeTruthy();
});

test.each([
  { title: '', isDismissable: true, buttons: 1 },
  { title: undefined, isDismissable: true, buttons: 0 },
  { title: 'Profile', isDismissable: () => false, buttons: 0 },
])('a frame titled $title has $buttons buttons', async ({ buttons, ...options }) => {
  const Framed = focusTrapWrapper({ Screen: () => null, ...options });
  await draw(() => <Framed />, ScreenName.SetProfile);
  expect(screen.queryAllByRole('button')).toHaveLength(buttons);
});

test('moves of the in-home router name the path being left and step back by the header', async () => {
  const Home = () => {
    const navigate = useNavigateToScreen();
    const { pathname, state } = useLocation();
    return (
      <>
        <NavigationSubscreenHeader navigator={NavigatorKind.Router} />
        <Text onPress={() => navigate('/estimate', { state: { serviceId: 'a' } })}>Go</Text>
        <Text>{pathname + JSON.stringify(state)}</Text>
      </>
    );
  };
  await draw(Home, ScreenName.RootHome);
  setScreen.mockClear();

  await press('Go');
  expect(screen.getByText('/estimate{"serviceId":"a"}')).toBeTruthy();
  await act(async () => fireEvent.press(getBackButton()));
  expect(screen.getByText('/null')).toBeTruthy();
  expect(setScreen.mock.calls).toEqual([['/'], ['/estimate']]);
});

test('outside the app’s router a screen can’t navigate', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const Lost = () => {
    useNavigation();
    useNavigateToScreen();
    return null;
  };
  expect(() =>
    render(
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Lost" component={Lost} />
        </Stack.Navigator>
      </NavigationContainer>,
    ),
  ).toThrow('StableNavigate context is not initialized');
});
