import { useRoute } from '@react-navigation/native';
import { ActivityIndicator, StyleSheet } from 'react-native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import { WebPage } from '@/device/WebPage';
import { isWebAddress } from '@/domain/isWebAddress';
import { colors } from '@/ui/theme/colors';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.WebViewModal]: { uri: string };
    }
  }
}

/** Shows one web page. */
export const WebViewModal = () => {
  const { uri } = useRoute<RouteOf<typeof ScreenName.WebViewModal>>().params;
  if (!isWebAddress(uri)) return null;

  const loading = <ActivityIndicator size="small" color={colors.black} style={styles.loading} />;
  return <WebPage uri={uri} loading={loading} />;
};

const styles = StyleSheet.create({ loading: { margin: 50 } });
