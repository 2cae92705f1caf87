import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { handleAuthError } from '@/app/errors/handleAuthError';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { LinkedOrganization } from '@/domain/records/GlobalApp';
import { alertInvalidPhoneNumber } from './alertInvalidPhoneNumber';
import { PhoneLogin } from './PhoneLogin';
import { SetPhoneNumberView } from './SetPhoneNumberView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.SetPhoneNumber]: { title: string; authOrganization: LinkedOrganization };
    }
  }
}

export const SetPhoneNumber = () => {
  const { authOrganization } = useRoute<RouteOf<typeof ScreenName.SetPhoneNumber>>().params;
  const navigation = useNavigation();
  const [login] = useState(() => new PhoneLogin(authOrganization));

  const handleValidatePhoneNumber = async (phoneNumber: string, reCaptchaToken: string) => {
    try {
      await login.requestCode(phoneNumber, reCaptchaToken);
      // A rider who has gone back meanwhile isn't called forward again.
      if (!navigation.isFocused()) return;
      navigation.navigate(ScreenName.SetPhoneNumberConfirm, { phoneNumber, authOrganization });
    } catch (error) {
      handleAuthError(error);
    }
  };

  return (
    <SetPhoneNumberView
      handleValidatePhoneNumber={handleValidatePhoneNumber}
      handleInvalidPhoneNumber={alertInvalidPhoneNumber}
    />
  );
};
