import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { HomeRouter } from '@/app/navigation/HomeRouter';
import { followAlert } from '@/device/openAlert';
import { focusTrapWrapper } from '@/ui/navigation/focusTrapWrapper';

jest.useFakeTimers();

const Stack = createStackNavigator();
const Framed = focusTrapWrapper({ Screen: () => null, title: '' });
const tapBack = () =>
  act(async () => fireEvent.press(screen.getByRole('button', { name: 'Back Button' })));

test('a second tap on "back" or on an alert falls on the form beneath, and leaves it open; a later one does not', async () => {
  const root = createNavigationContainerRef();
  render(
    <HomeRouter>
      <NavigationContainer ref={root}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          {['Account', 'Form', 'Picker'].map((name) => (
            <Stack.Screen key={name} name={name} component={Framed} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </HomeRouter>,
  );
  for (const name of ['Form', 'Picker']) {
    await act(async () => root.navigate(...([name] as never)));
  }
  await tapBack();
  await act(async () => jest.advanceTimersByTime(300));
  await tapBack();
  expect(root.getCurrentRoute()?.name).toBe('Form');

  await act(async () => jest.advanceTimersByTime(300));
  const { buttons } = followAlert({ title: 'Saved' });
  await act(async () => buttons?.[0]?.onPress?.());
  await act(async () => jest.advanceTimersByTime(500));
  await tapBack();
  expect(root.getCurrentRoute()?.name).toBe('Form');

  await act(async () => jest.advanceTimersByTime(300));
  await tapBack();
  expect(root.getCurrentRoute()?.name).toBe('Account');
});
