/*
 * Puts the developer menu and the two screens it leads to into one stack. The list of screens is
 * the single source for both what the stack shows and the types of its routes.
 */
import { ScreenName } from '@/app/navigation/ScreenName';
import { st } from '@/app/texts/st';
import { framed } from '@/shell/navigation/framed';
import { ScreenStack, type StackParams, type StackScreen } from '@/shell/navigation/ScreenStack';
import { NavigatorSettings } from '@/ui/navigation/NavigatorSettings';
import { DeveloperHostSelect } from './DeveloperHostSelect';
import { DeveloperMenu } from './DeveloperMenu';
import { DeveloperReviewerLogin } from './DeveloperReviewerLogin';

/** For developers and the reviewers of app stores. */
export const NavigationStackDeveloperMenu = () => (
  <ScreenStack
    screens={screens}
    screenOptions={{ headerStatusBarHeight: NavigatorSettings.headerStatusBarHeight }}
  />
);

/**
 * `as const` keeps the exact names and order for the types below, while `satisfies` checks the
 * shape without widening it.
 */
const screens = [
  framed(ScreenName.DeveloperMenu, {
    // A function, so the component is looked up when the stack asks for it and not while this list
    // is built.
    load: () => DeveloperMenu,
    title: st.screens.developerMenu.title(),
  }),
  framed(ScreenName.DeveloperHostSelect, {
    load: () => DeveloperHostSelect,
    title: st.screens.developerHostSelect.title(),
  }),
  framed(ScreenName.DeveloperReviewerLogin, {
    load: () => DeveloperReviewerLogin,
    title: st.screens.developerReviewerLogin.title(),
  }),
] as const satisfies readonly StackScreen[];

/**
 * The group's params are derived from the list, so a screen added there is known to the types as
 * well.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.GroupDeveloperMenu]: StackParams<typeof screens>;
    }
  }
}
