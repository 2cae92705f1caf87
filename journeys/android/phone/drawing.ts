import { expoModule, type Facility, silent } from './Engine';
import {
  asyncFunction,
  callback,
  flag,
  maybe,
  method,
  number,
  object,
  syncFunction,
  text,
} from './native';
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
  NativeIdleCallbacksCxx: {
    requestIdleCallback: method([callback], (run) => run({ didTimeout: false })),
  },
  NativeReactNativeFeatureFlagsCxx: null,
  RNGestureHandlerModule: silent(),
  ReanimatedModule: {},
  KeyboardController: {
    getConstants: method([], () => ({ keyboardBorderRadius: 0 })),
    setInputMode: method([number], () => {}),
    setDefaultMode: method([], () => {}),
    preload: method([], () => {}),
    setFocusTo: method([text], () => {}),
    addListener: method([maybe(text)], () => {}),
    removeListeners: method([number], () => {}),
  },
  StatusBarManager: {
    getConstants: method([], () => ({ HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: '#000000' })),
    setColor: method([number, flag], () => {}),
    setHidden: method([flag], () => {}),
    setStyle: method([maybe(text)], () => {}),
    setTranslucent: method([flag], () => {}),
  },
  ExpoAsset: expoModule({}),
  ImageLoader: {},
  SoundManager: {},
  WorkletsModule: {},
  RNSModule: {},
  ExpoLinearGradient: expoModule({}),
  ExpoSplashScreen: expoModule({
    preventAutoHideAsync: asyncFunction([], () => true),
    hide: syncFunction([], () => {}),
  }),
});
