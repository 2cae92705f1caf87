import { addEventListener, canOpenURL, getInitialURL, openURL } from 'expo-linking';
import type { Links } from './links.types';

export const links: Links = {
  getInitial: () => getInitialURL(),
  subscribe: (listener) => {
    const subscription = addEventListener('url', listener);
    return () => subscription.remove();
  },
  open: (url) => openURL(url),
  canOpen: (url) => canOpenURL(url),
};
