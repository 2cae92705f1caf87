import { WebView } from 'react-native-webview';
import { links } from './links';
import type { StripePageProps } from './StripePage.types';

const PAGE = /^(https?|about|data|blob):/i;
/** A link to an app, as pages write it for Android's browsers. */
const INTENT = /^intent:(.*?)#Intent;(?:.*;)?scheme=([^;]+);.*$/i;

/** A page of our own on which the card provider takes over. */
export const StripePage = ({ html, onAddress }: StripePageProps) => {
  /** Every bank has a page of its own, and some ask the rider to confirm in the bank's app. */
  const handleLink = (address: string): boolean => {
    if (PAGE.test(address)) return true;
    // Android hides which apps are there: the web view would ask first, and open none. It waits a quarter
    // of a second for the answer and then loads the link itself, so the answer goes first.
    setTimeout(() => void links.open(address.replace(INTENT, '$2:$1')).catch(() => {}));
    return false;
  };

  return (
    <WebView
      source={{ html, baseUrl: 'https://js.stripe.com' }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => handleLink(url)}
      onLoadStart={({ nativeEvent }) => onAddress(nativeEvent.url)}
    />
  );
};
