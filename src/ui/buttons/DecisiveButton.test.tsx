import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { followAlert } from '@/device/openAlert';
import { DecisiveButton } from './DecisiveButton';

jest.useFakeTimers();

const Stack = createStackNavigator();

test('a second tap on the button before or above, which lay at the same place, pays for nothing', async () => {
  const root = createNavigationContainerRef();
  const pay = jest.fn();
  const tap = () => userEvent.press(screen.getByRole('button', { name: 'Pay' }));
  const letPass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
  render(
    <NavigationContainer ref={root}>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name="Card">
          {() => <DecisiveButton title="Pay" onPress={pay} />}
        </Stack.Screen>
        <Stack.Screen name="Note">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const expectToWait = async () => {
    pay.mockClear();
    await letPass(300);
    await tap();
    expect(pay).not.toHaveBeenCalled();
    await letPass(300);
    await tap();
    expect(pay).toHaveBeenCalledTimes(1);
  };
  await expectToWait();

  await act(async () => root.navigate(...(['Note'] as never)));
  await letPass(1000);
  await act(async () => root.goBack());
  await expectToWait();

  const { buttons } = followAlert({ title: 'The price has changed' });
  await letPass(1000);
  await act(async () => buttons?.[0]?.onPress?.());
  await expectToWait();
});
