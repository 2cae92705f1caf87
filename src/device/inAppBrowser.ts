import { openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser';
import type { OpenInAppBrowser } from './inAppBrowser.types';

export const openInAppBrowser: OpenInAppBrowser = async (address) => {
  await openBrowserAsync(address, {
    presentationStyle: WebBrowserPresentationStyle.PAGE_SHEET,
    dismissButtonStyle: 'close',
    showTitle: false,
  });
};
