import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { askBeforeEnding } from '@/app/alerts/askBeforeEnding';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { SettingsList } from '@/ui/settings/SettingsList';
import { LoadingShimmer } from '@/ui/state/LoadingShimmer';
import { AccountHeader } from './AccountHeader';
import { AccountListItem } from './AccountListItem';
import { AccountSettingsFooter } from './AccountSettingsFooter';
import { getAccountRows } from './getAccountRows';

interface Props {
  /** The sign-in is about to end, which takes a while without a good connection. */
  isLeaving: boolean;
  handleAccountSettingsItem: (id: Exclude<AccountListItem, 'Delete'>) => void;
  deleteAccount: () => void;
  handleNavigateSetProfile: () => void;
  handleNavigateDeveloperMenu: () => void;
}

export const AccountView = observer((props: Props) => {
  const { organization, rider } = AuthenticatorHelper;
  if (!organization || !rider?.id) return null;

  const handleDeleteAccount = () =>
    askBeforeEnding({
      title: texts.title(),
      message: texts.description({ organizationNames: organization.name }),
      button: texts.confirmButton(),
      onConfirm: props.deleteAccount,
      cancelable: true,
    });

  const handlePress = (id: AccountListItem) => {
    if (id === AccountListItem.Delete) handleDeleteAccount();
    else props.handleAccountSettingsItem(id);
  };

  return (
    <View style={styles.screen} testID="accountScreen">
      {props.isLeaving && <LoadingShimmer style={styles.busy} />}
      <SettingsList
        data={getAccountRows()}
        onPressItem={(id) => handlePress(id as AccountListItem)}
        listHeaderComponent={<AccountHeader onPress={props.handleNavigateSetProfile} />}
        listFooterComponent={
          <AccountSettingsFooter handleNavigateDeveloperMenu={props.handleNavigateDeveloperMenu} />
        }
      />
    </View>
  );
});

const texts = st.components.deleteAccountAlert;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  busy: { position: 'absolute', zIndex: 1 },
});
