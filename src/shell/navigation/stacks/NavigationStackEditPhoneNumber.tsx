import { ScreenName } from '@/app/navigation/ScreenName';
import { st } from '@/app/texts/st';
import { EditPhoneNumber } from '@/screens/signin/phone/EditPhoneNumber';
import { EditPhoneNumberConfirm } from '@/screens/signin/phone/EditPhoneNumberConfirm';
import { titleFrom } from '../readParameter';
import { ScreenStack, type StackParams, type StackScreen } from '../ScreenStack';
import { phoneNumberHeader } from './phoneNumberHeader';

/** For signed-in riders whose record lacks a phone number. */
export const NavigationStackEditPhoneNumber = () => <ScreenStack screens={screens} />;

const title = titleFrom('title');

const screens = [
  {
    name: ScreenName.EditPhoneNumber,
    getComponent: () => EditPhoneNumber,
    options: ({ route }) => phoneNumberHeader(title(route)),
  },
  {
    name: ScreenName.EditPhoneNumberConfirm,
    getComponent: () => EditPhoneNumberConfirm,
    options: phoneNumberHeader(st.screens.setPhoneNumberConfirm.title()),
  },
] as const satisfies readonly StackScreen[];

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.GroupEditPhoneNumber]: StackParams<typeof screens>;
    }
  }
}
