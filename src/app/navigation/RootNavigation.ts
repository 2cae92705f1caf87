import { CommonActions, createNavigationContainerRef } from '@react-navigation/native';
import { NavigationStateHelper } from './NavigationStateHelper';

/** Leads the root stack from outside any screen. */
export class RootNavigation {
  static readonly navigationRef =
    createNavigationContainerRef<Record<string, object | undefined>>();

  /** Back to the login, whatever was open. */
  static reset(): void {
    if (!RootNavigation.navigationRef.isReady()) return;

    const routes = [NavigationStateHelper.getRootLoginRoutes()];
    RootNavigation.navigationRef.dispatch(CommonActions.reset({ index: 0, routes }));
  }
}
