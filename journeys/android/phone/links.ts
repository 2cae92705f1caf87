import { expoModule, type Facility } from './Engine';
import { asyncFunction, flag, maybe, number, promise, record, text } from './native';

/** Addresses that open the app, and those that it opens elsewhere. */
export const links: Facility = (phone) => ({
  IntentAndroid: {
    getInitialURL: promise([], () => null),
    // Since Android 11 an app sees only those others that its manifest names: ours names browsers.
    canOpenURL: promise([text], (address) => /^https?:/.test(address)),
    openURL: promise([text], (address) => {
      phone.cover(address);
      return true;
    }),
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
