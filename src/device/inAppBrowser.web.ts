import type { OpenInAppBrowser } from './inAppBrowser.types';

export const openInAppBrowser: OpenInAppBrowser = async (address) => {
  window.open(address, '_blank', 'noreferrer');
};
