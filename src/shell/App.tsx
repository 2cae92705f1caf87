import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { handleSilently } from '@/app/errors/handleSilently';
import { OS } from '@/device/os';
import { splashScreen } from '@/device/splashScreen';
import { updates, useUpdateState } from '@/device/updates';
import { OsType } from '@/domain/enumerations/OsType';
import { PublishedAlert } from './alerts/PublishedAlert';
import { WebAlert } from './alerts/WebAlert';
import { AppChild } from './start/AppChild';
import { releaseSplash } from './start/releaseSplash';

export const App = observer(() => {
  const { isUpdateAvailable, isUpdatePending } = useUpdateState();

  useEffect(() => {
    if (OS !== OsType.Web) updates.check().catch(handleSilently);
  }, []);

  useEffect(() => {
    if (isUpdateAvailable) updates.fetch().catch(releaseSplash);
  }, [isUpdateAvailable]);

  useEffect(() => {
    if (!isUpdateAvailable && !isUpdatePending) splashScreen.hide();
  }, [isUpdateAvailable, isUpdatePending]);

  return (
    <GestureHandlerRootView style={styles.root}>
      <WebAlert />
      <AppChild />
      <PublishedAlert />
    </GestureHandlerRootView>
  );
});

const styles = StyleSheet.create({ root: { flex: 1 } });
