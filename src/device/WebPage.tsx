import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './WebPage.types';

/** A page of the web inside the app. */
export const WebPage = ({ uri, loading }: WebPageProps) => (
  <WebView
    source={{ uri }}
    startInLoadingState
    renderLoading={() => <View style={styles.cover}>{loading}</View>}
  />
);

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, backgroundColor: 'white' },
});
