import { expoModule, type Facility } from './Engine';
import { asyncFunction, flag, maybe, method, number, promise, record, text } from './native';

/** Ways into the app and out of it. */
export const links: Facility = (phone) => ({
  IntentAndroid: {
    getInitialURL: promise([], () => phone.openedBy),
    // Since Android 11 an app sees only those others that its manifest names: ours names browsers.
    canOpenURL: promise([text], (address) => /^https?:/.test(address)),
    openURL: promise([text], (address) => {
      phone.cover(address);
      return true;
    }),
  },
  DeviceEventManager: {
    // The back button, where nothing in the app lies behind.
    invokeDefaultBackPressHandler: method([], () => phone.cover('home screen')),
  },
  ExpoLinking: expoModule({}),
  ExpoWebBrowser: expoModule({
    openBrowserAsync: asyncFunction([text, browserOptions], (address) => {
      phone.cover(address);
      return { type: 'opened' };
    }),
  }),
});

const browserOptions = record({
  toolbarColor: maybe(number),
  secondaryToolbarColor: maybe(number),
  showTitle: flag,
  showInRecents: flag,
});
