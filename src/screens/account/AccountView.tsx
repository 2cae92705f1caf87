import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { SettingsList } from '@/ui/settings/SettingsList';
import { AccountHeader } from './AccountHeader';
import { AccountListItem } from './AccountListItem';
import { AccountSettingsFooter } from './AccountSettingsFooter';
import { getAccountRows } from './getAccountRows';

interface Props {
  handleAccountSettingsItem: (id: string) => void;
  deleteAccount: () => void;
  handleNavigateSetProfile: () => void;
  handleNavigateDeveloperMenu: () => void;
}

export const AccountView = observer((props: Props) => {
  const { organization, rider } = AuthenticatorHelper;
  if (!organization || !rider?.id) return null;

  const handleDeleteAccount = () =>
    AlertHelper.alert(
      texts.title(),
      texts.description({ organizationNames: organization.name }),
      [
        { text: st.common.buttonCancel(), style: 'cancel' },
        { text: texts.confirmButton(), style: 'destructive', onPress: props.deleteAccount },
      ],
      { cancelable: true },
    );

  const handlePress = (id: string) => {
    if (id === AccountListItem.Delete) handleDeleteAccount();
    else props.handleAccountSettingsItem(id);
  };

  return (
    <View style={styles.screen} testID="accountScreen">
      <SettingsList
        data={getAccountRows()}
        onPressItem={handlePress}
        listHeaderComponent={<AccountHeader onPress={props.handleNavigateSetProfile} />}
        listFooterComponent={
          <AccountSettingsFooter handleNavigateDeveloperMenu={props.handleNavigateDeveloperMenu} />
        }
      />
    </View>
  );
});

const texts = st.components.deleteAccountAlert;

const styles = StyleSheet.create({ screen: { flex: 1 } });
