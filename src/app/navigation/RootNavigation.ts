import { CommonActions, createNavigationContainerRef } from '@react-navigation/native';
import { NavigationStateHelper } from './NavigationStateHelper';
import { ScreenName } from './ScreenName';

interface ConfirmStripePaymentParams {
  stripePublicKey: string;
  clientSecret: string;
  stripeAccountId?: string | null;
  onConfirmComplete: (succeeded: boolean) => void;
}

/** Leads the root stack from outside any screen. Until the stack is there, nothing happens. */
export class RootNavigation {
  static readonly navigationRef =
    createNavigationContainerRef<Record<string, object | undefined>>();

  /** Back to the login, whatever was open. */
  static reset(): void {
    if (!RootNavigation.navigationRef.isReady()) return;

    const routes = [NavigationStateHelper.getRootLoginRoutes()];
    RootNavigation.navigationRef.dispatch(CommonActions.reset({ index: 0, routes }));
  }

  static handleNavigateConfirmStripePayment(params: ConfirmStripePaymentParams): void {
    if (!RootNavigation.navigationRef.isReady()) return;

    RootNavigation.navigationRef.navigate(ScreenName.ConfirmStripePayment, params);
  }
}
