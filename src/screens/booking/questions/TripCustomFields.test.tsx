import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { HomeRouter } from '@/app/navigation/HomeRouter';
import { TripCustomFields } from './TripCustomFields';

jest.mock('./RequestCustomFieldsForm', () => ({ RequestCustomFieldsForm: () => null }));
jest.useFakeTimers();

const Stack = createStackNavigator();

test('a second tap on "back" above a question leaves the answers; a later one leaves the questions', async () => {
  const root = createNavigationContainerRef();
  const goBack = jest.fn();
  await render(
    <HomeRouter>
      <NavigationContainer ref={root}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="Home">
            {() => (
              <TripCustomFields
                estimateInputStore={new EstimateInputStore()}
                handlePressConfirm={jest.fn()}
                onPressGoBack={goBack}
              />
            )}
          </Stack.Screen>
          <Stack.Screen name="Picker">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </HomeRouter>,
  );
  const pressBack = () => fireEvent.press(screen.getByRole('button', { name: 'Back Button' }));
  await act(async () => root.navigate(...(['Picker'] as never)));
  await act(async () => root.goBack());
  await pressBack();
  expect(goBack).not.toHaveBeenCalled();

  await act(async () => jest.advanceTimersByTime(500));
  await pressBack();
  expect(goBack).toHaveBeenCalledTimes(1);
});
