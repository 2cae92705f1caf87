import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { useClose } from './useClose';

const Root = createStackNavigator();
const Trips = createStackNavigator();

const trip = { close: () => {} };
const Trip = () => {
  const close = useClose();
  useEffect(() => {
    trip.close = close;
  });
  return null;
};
const TripsStack = () => (
  <Trips.Navigator>
    <Trips.Screen name="List">{() => null}</Trips.Screen>
    <Trips.Screen name="Trip" component={Trip} />
  </Trips.Navigator>
);

test.each([
  { leave: 'stays', left: 'List' },
  { leave: 'has just gone back to the list', steps: 1, left: 'List' },
  { leave: 'has just gone back to home', steps: 2, left: 'Home' },
])('a rider who $leave is at $left once their trip closes', async ({ steps = 0, left }) => {
  const root = createNavigationContainerRef();
  render(
    <NavigationContainer ref={root}>
      <Root.Navigator>
        <Root.Screen name="Home">{() => null}</Root.Screen>
        <Root.Screen name="Trips" component={TripsStack} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  const open = (name: string) =>
    act(async () => root.navigate(...(['Trips', { screen: name }] as never)));
  await open('List');
  await open('Trip');
  for (let step = 0; step < steps; step += 1) await act(async () => root.goBack());
  await act(async () => trip.close());
  expect(root.getCurrentRoute()?.name).toBe(left);
});
