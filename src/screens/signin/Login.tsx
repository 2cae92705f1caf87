import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { ApiClient } from '@/api-client/client/ApiClient';
import { Constants } from '@/app/configuration/Constants';
import { handleSilently } from '@/app/errors/handleSilently';
import { showFailure } from '@/app/errors/showFailure';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import { getLoginApi } from '@/app/requests/getLoginApi';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { setSession } from '@/app/signin/setSession';
import { st } from '@/app/texts/st';
import type { LinkedOrganization } from '@/domain/records/GlobalApp';
import { loadSignIn } from './loadSignIn';
import { LoginView } from './LoginView';
import { openHome } from './openSignedInApp';
import { SSOHelper } from './SSOHelper';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.RootLogin]: { title: string; authOrganization: LinkedOrganization };
    }
  }
}

export const Login = () => {
  const { authOrganization } = useRoute<RouteOf<typeof ScreenName.RootLogin>>().params;
  const navigation = useNavigation();
  const [apiClient] = useState(() => getLoginApi(authOrganization.apiHost));

  const handleLoginPress = () =>
    navigation.navigate(ScreenName.GroupSetPhoneNumber, {
      screen: ScreenName.SetPhoneNumber,
      params: { title: st.screens.setPhoneNumber.titleLogin(), authOrganization },
    });

  const handleSsoLoginPress = async (setLoading: (isLoading: boolean) => void) => {
    setLoading(true);
    try {
      if (!(await signInBySso(apiClient, authOrganization, navigation.isFocused))) return;

      if (AuthenticatorHelper.getUser().phoneNumber) openHome();
      else {
        navigation.navigate(ScreenName.GroupEditPhoneNumber, {
          screen: ScreenName.EditPhoneNumber,
          params: { title: st.screens.setPhoneNumber.titleLoginSso() },
        });
      }
    } catch (error) {
      handleSilently(error);
      showFailure(st.helpers.errorHelpers.generalAlertTitle(), st.errors.ssoLoginError());
    } finally {
      setLoading(false);
    }
  };

  return (
    <LoginView
      authType={Constants.AUTH_TYPE}
      authOrganization={authOrganization}
      handleSsoLoginPress={handleSsoLoginPress}
      handleLoginPress={handleLoginPress}
      // The platform signs up whoever it doesn't know: one way serves both.
      handleRegisterPress={handleLoginPress}
      handleNavigateDeveloperMenu={() =>
        navigation.navigate(ScreenName.GroupDeveloperMenu, {
          screen: ScreenName.DeveloperMenu,
          params: {},
        })
      }
    />
  );
};

/**
 * False when the rider left the identity provider's page, or didn't wait, and signed in elsewhere or is
 * about to.
 */
async function signInBySso(
  apiClient: ApiClient,
  { id, apiHost }: LinkedOrganization,
  isWanted: () => boolean,
): Promise<boolean> {
  const isCurrent = AuthenticatorHelper.beginSession();
  const { code, ssoSessionStatus } = await SSOHelper.getWorkosCode(apiClient, apiHost);
  if (ssoSessionStatus !== 'success') return false;
  if (!code) throw new Error('Unable to get SSO code required for login.');

  const { token, userId } = await apiClient.workos.callbackRider({ code, organizationId: id });
  if (!isCurrent() || !isWanted()) return false;

  // Without an entry in the login list: whoever returns proves who they are again.
  setSession({ userOrgToken: token, userId, regionalHost: apiHost });
  return (await loadSignIn(id)) && isWanted();
}
