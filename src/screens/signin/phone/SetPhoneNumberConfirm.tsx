import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { openSignedInApp } from '../openSignedInApp';
import { PhoneLogin } from './PhoneLogin';
import type { PhoneRoutes } from './PhoneRoutes';
import { SetPhoneNumberConfirmView } from './SetPhoneNumberConfirmView';

export const SetPhoneNumberConfirm = () => {
  const { phoneNumber, authOrganization } =
    useRoute<RouteProp<PhoneRoutes, 'SetPhoneNumberConfirm'>>().params;
  const [login] = useState(() => new PhoneLogin(authOrganization));

  return (
    <SetPhoneNumberConfirmView
      phoneNumber={phoneNumber}
      enableCallForVerificationCode={authOrganization.enableCallForVerificationCode}
      handleSubmit={async (code) => {
        if (await login.signIn(phoneNumber, code)) openSignedInApp();
      }}
      handleResend={(method) => login.requestCodeAgain(phoneNumber, method)}
    />
  );
};
