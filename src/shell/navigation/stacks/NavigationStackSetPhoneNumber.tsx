import { ScreenName } from '@/app/navigation/ScreenName';
import { st } from '@/app/texts/st';
import { Login } from '@/screens/signin/Login';
import { SetPhoneNumber } from '@/screens/signin/phone/SetPhoneNumber';
import { SetPhoneNumberConfirm } from '@/screens/signin/phone/SetPhoneNumberConfirm';
import { titleFrom } from '../readParameter';
import { ScreenStack, type StackParams, type StackScreen } from '../ScreenStack';
import { phoneNumberHeader } from './phoneNumberHeader';

/** Signing in by phone: the organisation's login, the number, the code. */
export const NavigationStackSetPhoneNumber = () => <ScreenStack screens={screens} />;

const title = titleFrom('title');

const screens = [
  {
    name: ScreenName.RootLogin,
    getComponent: () => Login,
    options: ({ route }) => phoneNumberHeader(title(route)),
  },
  {
    name: ScreenName.SetPhoneNumber,
    getComponent: () => SetPhoneNumber,
    options: ({ route }) => phoneNumberHeader(title(route)),
  },
  {
    name: ScreenName.SetPhoneNumberConfirm,
    getComponent: () => SetPhoneNumberConfirm,
    options: phoneNumberHeader(st.screens.setPhoneNumberConfirm.title()),
  },
] as const satisfies readonly StackScreen[];

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.GroupSetPhoneNumber]: StackParams<typeof screens>;
    }
  }
}
