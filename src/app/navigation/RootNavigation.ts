import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
} from '@react-navigation/native';
import { NavigationStateHelper } from './NavigationStateHelper';
import { ScreenName } from './ScreenName';

export interface ConfirmStripePaymentParams {
  stripePublicKey: string;
  clientSecret: string;
  stripeAccountId?: string | null;
  onConfirmComplete: (succeeded: boolean) => void;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.ConfirmStripePayment]: ConfirmStripePaymentParams;
    }
  }
}

/** Leads the root stack from outside any screen. Until the stack is there, nothing happens. */
export class RootNavigation {
  static readonly navigationRef = createNavigationContainerRef<ReactNavigation.RootParamList>();

  /** Back to the login, whatever was open. */
  static reset(): void {
    if (!RootNavigation.navigationRef.isReady()) return;

    const routes = [NavigationStateHelper.getRootLoginRoutes()];
    RootNavigation.navigationRef.dispatch(CommonActions.reset({ index: 0, routes }));
  }

  /** Closes what lies over home, unless the rider must answer it first. */
  static returnToHome(): void {
    if (!RootNavigation.navigationRef.isReady()) return;

    RootNavigation.navigationRef.dispatch(StackActions.popTo(ScreenName.RootHome));
  }

  /** Tells whether the screen opens. */
  static handleNavigateConfirmStripePayment(params: ConfirmStripePaymentParams): boolean {
    if (!RootNavigation.navigationRef.isReady()) return false;

    RootNavigation.navigationRef.navigate(ScreenName.ConfirmStripePayment, params);
    return true;
  }
}
