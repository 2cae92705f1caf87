/*
 * Sets up the providers that the design page needs and mounts a screen stack with that page and
 * the modal screens it can open. The confirmation and the published alert sit beside the router,
 * outside the navigation container, so they do not belong to a single screen.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { HomeRouter } from '@/app/navigation/HomeRouter';
import { ScreenName } from '@/app/navigation/ScreenName';
import { modalScreens } from '@/shell/navigation/modalScreens';
import { ScreenStack } from '@/shell/navigation/ScreenStack';
import { registerIcons } from '@/ui/icons/registerIcons';
import { colors } from '@/ui/theme/colors';
import { getOptions } from '@/ui/theme/screenOptions';
import { Confirmation } from '../Confirmation';
import { PublishedAlert } from '../alerts/PublishedAlert';
import { GalleryPage } from './GalleryPage';

// Runs once as the module loads, before Gallery can render an icon.
registerIcons();

/**
 * Both levels are spread, so the other default colours remain and the library's shared
 * DefaultTheme object is not changed.
 */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.white } };
const screens = [
  { name: ScreenName.RootHome, getComponent: () => GalleryPage, options: getOptions },
  ...modalScreens,
];

/** A page to look at while designing: the kit in all its states, with the screens it opens. */
export const Gallery = () => (
  <GestureHandlerRootView style={{ flex: 1 }}>
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <HomeRouter>
        <NavigationContainer theme={theme} documentTitle={{ enabled: false }}>
          <ScreenStack screens={screens} screenOptions={{ presentation: 'modal' }} />
        </NavigationContainer>
      </HomeRouter>
      <Confirmation />
      <PublishedAlert />
    </SafeAreaProvider>
  </GestureHandlerRootView>
);
