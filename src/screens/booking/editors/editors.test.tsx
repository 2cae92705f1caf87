import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { ScreenName } from '@/app/navigation/ScreenName';
import { EstimateAccessibilityOptions } from './EstimateAccessibilityOptions';
import { EstimateRiderOptions } from './EstimateRiderOptions';

jest.useFakeTimers();
const Stack = createStackNavigator();

test.each([
  {
    name: ScreenName.EstimateRiderOptions,
    component: EstimateRiderOptions,
    choices: { serviceRiderTypes: ['senior'], riders: [{ type: 'senior', count: 1 }] },
    button: 'Confirm Riders',
  },
  {
    name: ScreenName.EstimateAccessibilityOptions,
    component: EstimateAccessibilityOptions,
    choices: { serviceAccessibilityFeatures: ['wheelchair'], accessibilityFeatures: [] },
    button: 'Confirm Accessibility',
  },
])('$name closes for a trip that the rider has given up', async (row) => {
  const params = { estimateInputStore: new EstimateInputStore(), ...row.choices };
  const routes = [{ name: 'below' }, { name: row.name, params }];
  await render(
    <NavigationContainer initialState={{ index: 1, routes }}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="below">{() => null}</Stack.Screen>
        <Stack.Screen name={row.name} component={row.component} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => {
    await fireEvent.press(screen.getByText(row.button));
    await jest.advanceTimersByTimeAsync(100);
  });
  expect(screen.queryByText(row.button)).toBeNull();
});
