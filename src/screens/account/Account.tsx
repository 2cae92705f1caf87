import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import type { NoParams } from '@/app/navigation/NoParams';
import { RootNavigation } from '@/app/navigation/RootNavigation';
import { ScreenName } from '@/app/navigation/ScreenName';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { LanguageHelper } from '@/app/texts/LanguageHelper';
import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { Text } from '@/ui/text/Text';

const texts = st.screens.account;

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.Account]: NoParams;
    }
  }
}

/** Stands in for the account menu: the ways that riders can't do without. */
export const Account = observer(() => {
  const navigation = useNavigation();
  const { organization, rider } = AuthenticatorHelper;

  const changeOrganization = async () => {
    await AuthenticatorHelper.logout();
    RootNavigation.reset();
  };
  const signOut = async () => {
    AuthenticatorHelper.removeCurrentOrgLoginData();
    await changeOrganization();
  };

  return (
    <ScrollView contentContainerStyle={styles.content} testID="accountScreen">
      <Text variant="title" testID="riderName">
        {LanguageHelper.getFormattedName(rider?.firstName ?? '', rider?.lastName ?? '')}
      </Text>
      <Text variant="secondary">{organization?.name}</Text>
      <SecondaryButton
        title={texts.header()}
        onPress={() => navigation.navigate(ScreenName.SetProfile, { isOnboarding: false })}
      />
      <SecondaryButton
        title={st.screens.setPhoneNumber.phoneNumberLabel()}
        onPress={() =>
          navigation.navigate(ScreenName.GroupEditPhoneNumber, {
            screen: ScreenName.EditPhoneNumber,
            params: { title: st.screens.setPhoneNumber.titleLoginSso() },
          })
        }
      />
      <SecondaryButton
        title={st.screens.help.onboardingOptionTitle()}
        onPress={() => navigation.navigate(ScreenName.Onboarding)}
      />
      <SecondaryButton
        title={texts.payments()}
        onPress={() => navigation.navigate(ScreenName.RiderPaymentMethods)}
      />
      <SecondaryButton title="Change organisation" onPress={changeOrganization} />
      <PrimaryButton title={texts.signout()} onPress={signOut} testID="signOutButton" />
    </ScrollView>
  );
});

const styles = StyleSheet.create({ content: { padding: 16, gap: 16 } });
