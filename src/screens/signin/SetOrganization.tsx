import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import type { NoParams } from '@/app/navigation/NoParams';
import { ScreenName } from '@/app/navigation/ScreenName';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import type { LinkedOrganization } from '@/domain/records/GlobalApp';
import { useAction } from '@/ui/state/useAction';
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
  const refetching = useAction(() => AuthenticatorHelper.fetchGlobalApp());
  const { globalApp } = AuthenticatorHelper;
  const organizations = globalApp?.linkedOrganizations ?? [];

  const opening = useAction(async (id: string) => {
    const authOrganization = organizations.find((organization) => organization.id === id);
    if (!authOrganization) {
      AlertHelper.alert(st.screens.login.organizationNotConnectedLabel());
      return;
    }

    // The newest one: an older one may be another rider's, who never got home.
    const findLogin = () =>
      AuthenticatorHelper.getOrgLoginDataList().findLast(
        ({ organizationId }) => organizationId === id,
      );
    const login = findLogin();
    if (login && (await resumeSignIn(authOrganization, login))) openHome();
    // A kept login that the platform refused is gone, too.
    else if (!findLogin()) {
      navigation.navigate(ScreenName.GroupSetPhoneNumber, {
        screen: ScreenName.RootLogin,
        params: paramsOfLogin(authOrganization),
      });
    }
  });

  return (
    <SetOrganizationView
      organizations={organizations}
      terms={globalApp?.terms ?? defaultTerms}
      isResuming={opening.isRunning}
      isRefetching={refetching.isRunning}
      handleRefetch={refetching.run}
      handleOrganizationClick={opening.run}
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
