import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { handleActionError } from '@/app/errors/handleActionError';
import { LoadingStore } from '@/app/LoadingStore';
import type { NoParams } from '@/app/navigation/NoParams';
import { ScreenName } from '@/app/navigation/ScreenName';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import type { LinkedOrganization } from '@/domain/records/GlobalApp';
import { defaultTerms } from './defaultTerms';
import { openHome } from './openSignedInApp';
import { resumeSignIn } from './resumeSignIn';
import { SetOrganizationView } from './SetOrganizationView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.RootSetOrganization]: NoParams;
    }
  }
}

export const SetOrganization = observer(() => {
  const navigation = useNavigation();
  const [resuming] = useState(() => new LoadingStore());
  const [refetching] = useState(() => new LoadingStore());
  const { globalApp } = AuthenticatorHelper;
  const organizations = globalApp?.linkedOrganizations ?? [];

  const handleOrganizationClick = async (id: string) => {
    const authOrganization = organizations.find((organization) => organization.id === id);
    if (!authOrganization) {
      AlertHelper.alert(st.screens.login.organizationNotConnectedLabel());
      return;
    }

    const findLogin = () =>
      AuthenticatorHelper.getOrgLoginDataList().find(({ organizationId }) => organizationId === id);
    const login = findLogin();
    if (login && (await resuming.execute(resumeSignIn(authOrganization, login)))) openHome();
    // A kept login that the platform refused is gone, too.
    else if (!findLogin()) {
      navigation.navigate(ScreenName.GroupSetPhoneNumber, {
        screen: ScreenName.RootLogin,
        params: paramsOfLogin(authOrganization),
      });
    }
  };

  return (
    <SetOrganizationView
      organizations={organizations}
      terms={globalApp?.terms ?? defaultTerms}
      isResuming={!!resuming.isLoading()}
      isRefetching={!!refetching.isLoading()}
      handleRefetch={() =>
        refetching.execute(AuthenticatorHelper.fetchGlobalApp()).catch(handleActionError)
      }
      handleOrganizationClick={handleOrganizationClick}
      handleNavigateDeveloperMenu={() =>
        navigation.navigate(ScreenName.GroupDeveloperMenu, {
          screen: ScreenName.DeveloperMenu,
          params: {},
        })
      }
      handleDeepLinkLoginNavigate={(authOrganization) =>
        navigation.reset({
          index: 0,
          routes: [{ name: ScreenName.RootLogin, params: paramsOfLogin(authOrganization) }],
        })
      }
    />
  );
});

const paramsOfLogin = (
  authOrganization: LinkedOrganization,
): ReactNavigation.RootParamList[typeof ScreenName.RootLogin] => ({
  title: ScreenName.RootLogin,
  authOrganization,
});
