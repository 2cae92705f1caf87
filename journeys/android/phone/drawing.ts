import { type Facility, silent } from './Engine';
import { callback, method, number, object } from './native';
import { nativeDom } from './views';

/** What only shows or moves things. Nobody sees them here: animations end at once, gestures rest. */
export const drawing: Facility = () => ({
  NativeAnimatedModule: silent({
    startAnimatingNode: method([number, number, object, callback], (_, __, { toValue }, end) =>
      end({ finished: true, value: toValue, offset: 0 }),
    ),
    getValue: method([number, callback], (_, tell) => tell(0)),
  }),
  NativeMicrotasksCxx: { queueMicrotask },
  NativePerformanceCxx: silent({ getSupportedPerformanceEntryTypes: () => [] }),
  NativeDOMCxx: nativeDom,
  NativeIdleCallbacksCxx: silent(),
  RNSModule: silent(),
  NativeReactNativeFeatureFlagsCxx: null,
  RNGestureHandlerModule: silent(),
  ReanimatedModule: silent(),
  WorkletsModule: silent(),
  FrameRateLogger: silent(),
  I18nManager: silent(),
  DeviceEventManager: silent(),
  ExpoLinearGradient: silent(),
  RNSVGRenderableModule: silent(),
  RNSVGSvgViewModule: silent(),
  UIManager: silent(),
  SoundManager: silent(),
  ImageLoader: silent(),
  ExpoAsset: silent(),
  KeyboardController: silent(),
  StatusBarManager: silent({ getConstants: () => ({ HEIGHT: 24 }) }),
  ExpoSplashScreen: silent(),
});
