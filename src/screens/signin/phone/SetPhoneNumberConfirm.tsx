import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import type { LinkedOrganization } from '@/domain/records/GlobalApp';
import { openSignedInApp } from '../openSignedInApp';
import { PhoneLogin } from './PhoneLogin';
import { SetPhoneNumberConfirmView } from './SetPhoneNumberConfirmView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.SetPhoneNumberConfirm]: {
        phoneNumber: string;
        authOrganization: LinkedOrganization;
      };
    }
  }
}

export const SetPhoneNumberConfirm = () => {
  const { phoneNumber, authOrganization } =
    useRoute<RouteOf<typeof ScreenName.SetPhoneNumberConfirm>>().params;
  const navigation = useNavigation();
  const [login] = useState(() => new PhoneLogin(authOrganization));

  return (
    <SetPhoneNumberConfirmView
      phoneNumber={phoneNumber}
      enableCallForVerificationCode={authOrganization.enableCallForVerificationCode}
      handleSubmit={async (code) => {
        const isSignedIn = await login.signIn(phoneNumber, code, navigation.isFocused);
        if (isSignedIn) openSignedInApp();
      }}
      handleResend={(method) => login.requestCodeAgain(phoneNumber, method)}
    />
  );
};
