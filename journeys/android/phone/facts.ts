import { expoModule, type Facility } from './Engine';
import { asyncFunction, callback, maybe, method, number, syncFunction, text } from './native';
import { SCREEN } from './views';

const size = { ...SCREEN, scale: 3, fontScale: 1 };
const insets = { top: 24, left: 0, right: 0, bottom: 0 };
const constants = (values: object) => ({ getConstants: method([], () => values) });

/** What the phone and the build tell of themselves. */
export const facts: Facility = ({ configuration }) => ({
  ...absent,
  DeviceInfo: constants({ Dimensions: { window: size, screen: size }, isEdgeToEdge: true }),
  PlatformConstants: constants({ Version: 34, reactNativeVersion: {} }),
  SourceCode: constants({ scriptURL: 'file:///app' }),
  RNCSafeAreaContext: constants({
    initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...SCREEN } },
  }),
  AccessibilityInfo: {
    isTouchExplorationEnabled: method([callback], (tell) => tell(false)),
    isReduceMotionEnabled: method([callback], (tell) => tell(false)),
    isAccessibilityServiceEnabled: method([callback], (tell) => tell(false)),
    announceForAccessibility: method([maybe(text)], () => {}),
  },
  AppState: {
    ...constants({ initialAppState: 'active' }),
    getCurrentAppState: method([callback, callback], (tell) => tell({ app_state: 'active' })),
    addListener: method([text], () => {}),
    removeListeners: method([number], () => {}),
  },
  ExpoApplication: expoModule({
    applicationName: 'Rider',
    applicationId: 'example.rider',
    nativeApplicationVersion: '1.0.0',
    nativeBuildVersion: '1',
  }),
  ExpoDevice: expoModule({
    isDevice: true,
    brand: 'google',
    modelName: 'Pixel 7',
    osName: 'Android',
    osVersion: '14',
    deviceType: 1,
  }),
  ExpoLocalization: expoModule({
    getLocales: syncFunction([], () => [
      { languageTag: 'en-US', languageCode: 'en', regionCode: 'US' },
    ]),
    getCalendars: syncFunction([], () => [
      { timeZone: 'America/Vancouver', uses24hourClock: false },
    ]),
  }),
  ExponentConstants: expoModule({ manifest: JSON.stringify(configuration) }),
  ExpoUpdates: expoModule({
    isEnabled: false,
    manifest: null,
    manifestString: null,
    checkForUpdateAsync: asyncFunction([], () => ({ isAvailable: false })),
  }),
});

/** Modules that libraries ask for and phones lack. */
const absent = {
  EXDevLauncher: null,
  ExpoGo: null,
  NativeModulesProxy: null,
  NativeUnimoduleProxy: null,
  RNEdgeToEdge: null,
};
