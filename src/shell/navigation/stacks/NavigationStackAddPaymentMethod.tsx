import { ScreenName } from '@/app/navigation/ScreenName';
import { st } from '@/app/texts/st';
import { getScreenOptionsWithNoOverlay } from '@/ui/theme/screenOptions';
import { framed } from '../framed';
import { ScreenStack, type StackScreen } from '../ScreenStack';

export const NavigationStackAddPaymentMethod = () => <ScreenStack screens={screens} />;

const texts = st.screens;
const options = getScreenOptionsWithNoOverlay;

const screens: readonly StackScreen[] = [
  framed(ScreenName.AddPaymentMethod, { title: texts.addPaymentMethod.title(), options }),
  framed(ScreenName.AddKavelo, { title: texts.addKavelo.title(), options }),
  framed(ScreenName.AddStripePaymentMethodSession, { title: '', options }),
];
