import { expoModule, type Facility } from './Engine';
import { method, promise, text } from './native';

/** Addresses that open the app, and those that it opens. */
export const links: Facility = () => ({
  IntentAndroid: {
    getInitialURL: promise([], () => null),
    canOpenURL: promise([text], () => true),
    openURL: promise([text], () => true),
    addListener: method([text], () => {}),
  },
  ExpoLinking: expoModule({ getLinkingURL: () => null }),
  ExpoWebBrowser: expoModule({}),
});
