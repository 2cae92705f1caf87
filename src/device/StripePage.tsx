import { WebView } from 'react-native-webview';
import type { StripePageProps } from './StripePage.types';

/** A page of our own on which the card provider takes over. */
export const StripePage = ({ html, onAddress }: StripePageProps) => (
  <WebView
    source={{ html, baseUrl: 'https://js.stripe.com' }}
    // Every bank has a page of its own. Other links, such as those to its app, leave this one.
    originWhitelist={['https://*', 'http://*']}
    onLoadStart={({ nativeEvent }) => onAddress(nativeEvent.url)}
  />
);
