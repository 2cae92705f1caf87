import { ScreenName } from '@/app/navigation/ScreenName';
import { getStackOptions } from '@/ui/theme/screenOptions';
import { UIStateStore } from '@/ui/theme/UIStateStore';
import { modalScreens } from './modalScreens';
import { readParameter } from './readParameter';
import type { StackScreen } from './ScreenStack';

const getGroupOptions = () => getStackOptions(UIStateStore.shouldShowLandscapeWeb);

/** Every screen and nested stack that opens over the whole app. Each loads when it is first opened. */
export const rootScreens: readonly StackScreen[] = [
  {
    name: ScreenName.RootSetOrganization,
    getComponent: () =>
      (
        require('@/screens/signin/SetOrganization') as typeof import('@/screens/signin/SetOrganization')
      ).SetOrganization,
  },
  {
    name: ScreenName.RootLogin,
    getComponent: () =>
      (require('@/screens/signin/Login') as typeof import('@/screens/signin/Login')).Login,
  },
  {
    name: ScreenName.RootHome,
    getComponent: () =>
      (require('@/screens/home/HomeRoot') as typeof import('@/screens/home/HomeRoot')).HomeRoot,
  },
  {
    name: ScreenName.GroupDeveloperMenu,
    getComponent: () =>
      (
        require('@/shell/developer/NavigationStackDeveloperMenu') as typeof import('@/shell/developer/NavigationStackDeveloperMenu')
      ).NavigationStackDeveloperMenu,
  },
  {
    name: ScreenName.GroupSetPhoneNumber,
    getComponent: () =>
      (
        require('./stacks/NavigationStackSetPhoneNumber') as typeof import('./stacks/NavigationStackSetPhoneNumber')
      ).NavigationStackSetPhoneNumber,
  },
  {
    name: ScreenName.GroupEditPhoneNumber,
    getComponent: () =>
      (
        require('./stacks/NavigationStackEditPhoneNumber') as typeof import('./stacks/NavigationStackEditPhoneNumber')
      ).NavigationStackEditPhoneNumber,
  },
  {
    name: ScreenName.GroupAccount,
    getComponent: () =>
      (
        require('./stacks/NavigationStackAccount') as typeof import('./stacks/NavigationStackAccount')
      ).NavigationStackAccount,
    options: getGroupOptions,
  },
  {
    name: ScreenName.GroupAddPaymentMethod,
    getComponent: () =>
      (
        require('./stacks/NavigationStackAddPaymentMethod') as typeof import('./stacks/NavigationStackAddPaymentMethod')
      ).NavigationStackAddPaymentMethod,
    options: getGroupOptions,
  },
  {
    name: ScreenName.GroupScheduledTripsList,
    getComponent: () =>
      (
        require('./stacks/NavigationStackScheduledTrips') as typeof import('./stacks/NavigationStackScheduledTrips')
      ).NavigationStackScheduledTrips,
    options: getGroupOptions,
  },
  {
    name: ScreenName.GroupReview,
    getComponent: () =>
      (require('./stacks/NavigationStackReview') as typeof import('./stacks/NavigationStackReview'))
        .NavigationStackReview,
    options: ({ route }) => ({
      ...getGroupOptions(),
      gestureEnabled: !readParameter(route, 'params.canRiderTip'),
    }),
  },
  ...modalScreens,
];
