/*
 * Works out which screens the root stack starts with: the login or the organisation picker for a
 * signed-out rider, and home for a signed-in one, with the payment methods on top after a card
 * setup on the web. The login route also serves a later reset of the stack.
 */
import { Constants } from '@/app/configuration/Constants';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { OS } from '@/device/os';
import { OsType } from '@/domain/enumerations/OsType';
import { ScreenName } from './ScreenName';
import { NavigationPathname, RedirectParams, RedirectValues } from './webRedirects';

export interface RootRoute {
  key?: string;
  name: string;
  params?: object;
  /** What is open in a nested stack. */
  state?: { routes: RootRoute[] };
}

export const ROOT_HOME_ROUTES: readonly RootRoute[] = [{ name: ScreenName.RootHome }];
export const PAYMENT_METHOD_ROUTES: readonly RootRoute[] = [
  {
    name: ScreenName.GroupAccount,
    state: { routes: [{ name: ScreenName.Account }, { name: ScreenName.RiderPaymentMethods }] },
  },
];

export class NavigationStateHelper {
  /** The login of the build's one organisation, or the picker where there is a choice. */
  static getRootLoginRoutes(): RootRoute {
    const linked = AuthenticatorHelper.globalApp?.linkedOrganizations ?? [];
    const [authOrganization] = linked;
    // With linked organisations [A] and the constant off, the login opens for A; [] and [A, B]
    // both lead to the picker.
    if (!authOrganization || linked.length > 1 || Constants.SHOW_ALL_ORGANIZATIONS) {
      return { key: ScreenName.RootSetOrganization, name: ScreenName.RootSetOrganization };
    }
    return {
      key: ScreenName.RootLogin,
      name: ScreenName.RootLogin,
      params: {
        title: ScreenName.RootLogin,
        authOrganization,
      } satisfies ReactNavigation.RootParamList[typeof ScreenName.RootLogin],
    };
  }

  static getInitialState(isLoggedIn: boolean): { routes: RootRoute[] } {
    if (!isLoggedIn) return { routes: [NavigationStateHelper.getRootLoginRoutes()] };

    // Home stays at the bottom, so closing the payment methods leads there.
    const furtherRoutes = isBackFromCardSetup() ? PAYMENT_METHOD_ROUTES : [];
    return { routes: [...ROOT_HOME_ROUTES, ...furtherRoutes] };
  }
}

function isBackFromCardSetup(): boolean {
  if (OS !== OsType.Web) return false;

  const { pathname, search } = globalThis.location;
  const value = new URLSearchParams(search).get(RedirectParams.Stripe);
  // "/redirect?stripe_redirect=card_setup" gives true; the path or the parameter alone gives
  // false.
  return pathname === NavigationPathname.Redirect && value === RedirectValues.CardSetup;
}
