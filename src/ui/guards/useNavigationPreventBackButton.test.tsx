import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { useNavigationPreventBackButton } from './useNavigationPreventBackButton';

const Stack = createStackNavigator();

const Tip = () => {
  const navigation = useNavigation();
  const [isKept, setIsKept] = useState(true);
  useNavigationPreventBackButton(() => isKept, navigation, [isKept]);
  return (
    <>
      <Text onPress={() => setIsKept(false)}>Release</Text>
      <Text onPress={() => navigation.goBack()}>Back</Text>
      <Text onPress={() => navigation.reset({ index: 0, routes: [{ name: 'Home' as never }] })}>
        Done
      </Text>
    </>
  );
};

const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

beforeEach(async () => {
  render(
    <NavigationContainer initialState={{ index: 1, routes: [{ name: 'Home' }, { name: 'Tip' }] }}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Home">{() => <Text>Where to?</Text>}</Stack.Screen>
        <Stack.Screen name="Tip" component={Tip} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => {});
});

test('the back button leaves a kept screen only once it is released', async () => {
  await press('Back');
  expect(screen.getByText('Release')).toBeTruthy();

  await press('Release');
  await press('Back');
  expect(screen.queryByText('Release')).toBeNull();
});

test('a kept screen leaves by its own navigation', async () => {
  await press('Done');
  expect(screen.queryByText('Release')).toBeNull();
  expect(screen.getByText('Where to?')).toBeTruthy();
});
