import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { RootNavigation } from '@/app/navigation/RootNavigation';
import { Poller } from '@/app/Poller';
import { ApiStore } from '@/app/requests/ApiStore';
import { RequestStore } from '@/app/rides/RequestStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { LanguageHelper } from '@/app/texts/LanguageHelper';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Text } from '@/ui/text/Text';

export const HomeRoot = observer(() => {
  const { organization, user } = AuthenticatorHelper;
  const { activeRequest } = RequestStore;
  const [refresh] = useState(() => new Poller(AuthenticatorHelper.refreshStoreData));

  useEffect(() => {
    refresh.start(60_000, true);
    return () => refresh.stop();
  }, [refresh]);

  const changeOrganization = async () => {
    await AuthenticatorHelper.logout();
    RootNavigation.reset();
  };
  const signOut = async () => {
    AuthenticatorHelper.removeCurrentOrgLoginData();
    await changeOrganization();
  };

  return (
    <SafeAreaView style={styles.screen} testID="homeRoot">
      <Text variant="title" testID="riderName">
        {LanguageHelper.getFormattedName(user?.firstName ?? '', user?.lastName ?? '')}
      </Text>
      <Text variant="secondary">{organization?.name}</Text>
      {activeRequest && <Text testID="activeRide">{activeRequest.status}</Text>}
      {!ApiStore.connected && <Text testID="noConnection">No connection</Text>}
      <PrimaryButton title="Change organisation" onPress={changeOrganization} />
      <PrimaryButton title="Sign out" onPress={signOut} testID="signOutButton" />
    </SafeAreaView>
  );
});

const styles = StyleSheet.create({ screen: { flex: 1, padding: 16, gap: 16 } });
