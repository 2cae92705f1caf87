import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { observer } from 'mobx-react-lite';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { registerIcons } from '@/ui/icons/registerIcons';
import { colors } from '@/ui/theme/colors';
import { getOptions } from '@/ui/theme/screenOptions';
import { ConfirmationModal } from '@/ui/confirmation/ConfirmationModal';
import { ConfirmationModalStore } from '@/ui/confirmation/ConfirmationModalStore';
import { GalleryPage } from './GalleryPage';

registerIcons();

const Stack = createStackNavigator();
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.white } };

/** A page to look at while designing: the kit in all its states, with the screens it opens. */
export const Gallery = () => (
  <GestureHandlerRootView style={{ flex: 1 }}>
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <NavigationContainer theme={theme} documentTitle={{ enabled: false }}>
        <Stack.Navigator screenOptions={{ ...getOptions(), presentation: 'modal' }}>
          <Stack.Screen name="Gallery" component={GalleryPage} />
        </Stack.Navigator>
      </NavigationContainer>
      <Confirmation />
    </SafeAreaProvider>
  </GestureHandlerRootView>
);

const Confirmation = observer(() => (
  <ConfirmationModal open={ConfirmationModalStore.open} {...ConfirmationModalStore.params} />
));
