import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { PublishedAlert } from './alerts/PublishedAlert';
import { WebAlert } from './alerts/WebAlert';
import { AppChild } from './start/AppChild';

export const App = () => (
  <GestureHandlerRootView style={styles.root}>
    <WebAlert />
    <AppChild />
    <PublishedAlert />
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({ root: { flex: 1 } });
