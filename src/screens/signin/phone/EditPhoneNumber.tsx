/*
 * Asks for a code to be sent to the number that the rider enters, then opens the screen that takes
 * the code.
 */
import { useNavigation } from '@react-navigation/native';
import { ScreenName } from '@/app/navigation/ScreenName';
import { UserMeHelper } from '@/app/signin/UserMeHelper';
import { VerificationMethod } from '@/domain/enumerations/VerificationMethod';
import { alertInvalidPhoneNumber } from './alertInvalidPhoneNumber';
import { SetPhoneNumberView } from './SetPhoneNumberView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /**
       * The title has to be given by whoever opens the screen.
       */
      [ScreenName.EditPhoneNumber]: { title: string };
    }
  }
}

/** Adds a phone number to the record of a signed-in rider. */
export const EditPhoneNumber = () => {
  const navigation = useNavigation();

  const handleValidatePhoneNumber = async (phoneNumber: string, reCaptchaToken: string) => {
    const { Sms } = VerificationMethod;
    const isSent = await UserMeHelper.userMePhoneRequest(phoneNumber, Sms, reCaptchaToken);
    // The request takes time, and the rider may have left meanwhile; the next screen must not open
    // over another one. The number goes along, since confirming and resending need it.
    if (!isSent || !navigation.isFocused()) return;
    navigation.navigate(ScreenName.EditPhoneNumberConfirm, { phoneNumber });
  };

  return (
    <SetPhoneNumberView
      handleValidatePhoneNumber={handleValidatePhoneNumber}
      handleInvalidPhoneNumber={alertInvalidPhoneNumber}
    />
  );
};
