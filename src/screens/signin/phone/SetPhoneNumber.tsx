import {
  type NavigationProp,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useState } from 'react';
import { handleAuthError } from '@/app/errors/handleAuthError';
import { ScreenName } from '@/app/navigation/ScreenName';
import { alertInvalidPhoneNumber } from './alertInvalidPhoneNumber';
import { PhoneLogin } from './PhoneLogin';
import type { PhoneRoutes } from './PhoneRoutes';
import { SetPhoneNumberView } from './SetPhoneNumberView';

export const SetPhoneNumber = () => {
  const { authOrganization } = useRoute<RouteProp<PhoneRoutes, 'SetPhoneNumber'>>().params;
  const navigation = useNavigation<NavigationProp<PhoneRoutes>>();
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
