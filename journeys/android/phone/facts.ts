import { expoModule, type Facility } from './Engine';
import { callback, maybe, method, number, syncFunction, text } from './native';
import { SCREEN } from './views';

const SCALE = 3;
const STATUS_BAR = 24;
const pixels = {
  width: SCALE * SCREEN.width,
  height: SCALE * SCREEN.height,
  scale: SCALE,
  fontScale: 1,
  densityDpi: 160 * SCALE,
};
const constants = (values: object) => ({ getConstants: method([], () => values) });

/** What the phone and the build tell of themselves. */
export const facts: Facility = (phone) => ({
  ...absent,
  DeviceInfo: constants({
    Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
    isEdgeToEdge: true,
  }),
  PlatformConstants: constants({
    Version: 34,
    uiMode: 'normal',
    isTesting: false,
    reactNativeVersion: { major: 0, minor: 86, patch: 3, prerelease: null },
  }),
  SourceCode: constants({ scriptURL: 'assets://index.android.bundle' }),
  I18nManager: constants({
    isRTL: false,
    doLeftAndRightSwapInRTL: true,
    localeIdentifier: 'en_US',
  }),
  RNCSafeAreaContext: constants({
    initialWindowMetrics: {
      insets: { top: STATUS_BAR, left: 0, right: 0, bottom: 0 },
      frame: { x: 0, y: 0, ...SCREEN },
    },
  }),
  AccessibilityInfo: {
    isTouchExplorationEnabled: method([callback], (tell) => tell(phone.hasTalkBack)),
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
    applicationName: phone.configuration.name,
    applicationId: phone.configuration.android!.package,
    nativeApplicationVersion: phone.configuration.version,
    nativeBuildVersion: String(phone.configuration.android!.versionCode),
  }),
  ExpoDevice: expoModule({
    isDevice: true,
    brand: 'google',
    modelName: 'Pixel 7',
    deviceName: 'Robin’s phone',
  }),
  ExpoLocalization: expoModule({
    getLocales: syncFunction([], () => [{ languageTag: 'en-US' }]),
    getCalendars: syncFunction([], () => [
      { timeZone: 'America/Vancouver', uses24hourClock: false },
    ]),
  }),
  ExponentConstants: expoModule({
    executionEnvironment: 'bare',
    manifest: JSON.stringify(phone.configuration),
  }),
});

/** Modules that libraries ask for and phones lack. */
const absent = {
  EXDevLauncher: null,
  ExpoGo: null,
  ExponentKernel: null,
  FrameRateLogger: null,
  NativeModulesProxy: null,
  NativeUnimoduleProxy: null,
  RNEdgeToEdge: null,
};
