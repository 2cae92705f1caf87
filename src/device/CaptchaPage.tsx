import { WebView } from 'react-native-webview';
import type { CaptchaPageProps } from './CaptchaPage.types';

/** Runs a page that nobody sees, to learn whether a person holds the phone. */
export const CaptchaPage = ({ html, baseUrl, allowedOrigins, onMessage }: CaptchaPageProps) => (
  <WebView
    source={{ html, baseUrl }}
    originWhitelist={[baseUrl, ...allowedOrigins]}
    javaScriptEnabled
    mixedContentMode="never"
    androidLayerType="software"
    automaticallyAdjustContentInsets
    onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
  />
);
