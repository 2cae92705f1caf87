import { Constants } from '@/app/configuration/Constants';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { ScreenName } from './ScreenName';

export interface RootRoute {
  key?: string;
  name: string;
  params?: object;
}

export const ROOT_HOME_ROUTES: readonly RootRoute[] = [{ name: ScreenName.RootHome }];

export class NavigationStateHelper {
  /** The login of the build's one organisation, or the picker where there is a choice. */
  static getRootLoginRoutes(): RootRoute {
    const linked = AuthenticatorHelper.globalApp?.linkedOrganizations ?? [];
    const [authOrganization] = linked;
    if (!authOrganization || linked.length > 1 || Constants.SHOW_ALL_ORGANIZATIONS) {
      return { key: ScreenName.RootSetOrganization, name: ScreenName.RootSetOrganization };
    }
    return {
      key: ScreenName.RootLogin,
      name: ScreenName.RootLogin,
      params: { title: ScreenName.RootLogin, authOrganization },
    };
  }

  static getInitialState(isLoggedIn: boolean): { routes: RootRoute[] } {
    return {
      routes: isLoggedIn ? [...ROOT_HOME_ROUTES] : [NavigationStateHelper.getRootLoginRoutes()],
    };
  }
}
