import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { NavigationStateHelper } from '@/app/navigation/NavigationStateHelper';
import { RootNavigation } from '@/app/navigation/RootNavigation';
import { ScreenName } from '@/app/navigation/ScreenName';
import { HomeRoot } from '@/screens/home/HomeRoot';
import { Login } from '@/screens/signin/Login';
import { SetOrganization } from '@/screens/signin/SetOrganization';
import { colors } from '@/ui/theme/colors';

const Stack = createStackNavigator();
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.white } };

export const NavigationStackRoot = observer(({ isLoggedIn }: { isLoggedIn: boolean }) => {
  const [initialState] = useState(() => NavigationStateHelper.getInitialState(isLoggedIn));

  return (
    <NavigationContainer
      ref={RootNavigation.navigationRef}
      initialState={initialState}
      theme={theme}
      documentTitle={{ enabled: false }}
    >
      <Stack.Navigator screenOptions={{ presentation: 'modal', headerShown: false }}>
        <Stack.Screen name={ScreenName.RootSetOrganization} component={SetOrganization} />
        <Stack.Screen name={ScreenName.RootLogin} component={Login} />
        <Stack.Screen name={ScreenName.RootHome} component={HomeRoot} />
      </Stack.Navigator>
    </NavigationContainer>
  );
});
