import { ScreenName } from '@/app/navigation/ScreenName';
import { st } from '@/app/texts/st';
import { getScreenOptionsWithNoOverlay } from '@/ui/theme/screenOptions';
import { framed } from '../framed';
import { ScreenStack, type StackParams, type StackScreen } from '../ScreenStack';

export const NavigationStackAddPaymentMethod = () => <ScreenStack screens={screens} />;

const texts = st.screens;
const options = getScreenOptionsWithNoOverlay;

const screens = [
  framed(ScreenName.AddPaymentMethod, {
    load: () =>
      (
        require('@/screens/payments/adding/AddPaymentMethod') as typeof import('@/screens/payments/adding/AddPaymentMethod')
      ).AddPaymentMethod,
    title: texts.addPaymentMethod.title(),
    options,
  }),
  framed(ScreenName.AddKavelo, {
    load: () =>
      (
        require('@/screens/payments/adding/AddKavelo') as typeof import('@/screens/payments/adding/AddKavelo')
      ).AddKavelo,
    title: texts.addKavelo.title(),
    options,
  }),
  framed(ScreenName.AddStripePaymentMethodSession, {
    load: () =>
      (
        require('@/screens/payments/adding/AddStripePaymentMethodSession') as typeof import('@/screens/payments/adding/AddStripePaymentMethodSession')
      ).AddStripePaymentMethodSession,
    title: '',
    options,
  }),
] as const satisfies readonly StackScreen[];

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.GroupAddPaymentMethod]: StackParams<typeof screens>;
    }
  }
}
