import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Constants } from '@/app/configuration/Constants';
import { showFailure } from '@/app/errors/showFailure';
import { LanguageHelper } from '@/app/texts/LanguageHelper';
import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Text } from '@/ui/text/Text';
import { LocalizationPhoneHelper } from './LocalizationPhoneHelper';
import { PhoneInput } from './PhoneInput';
import { PhoneParser } from './PhoneParser';
import { PhoneStep } from './PhoneStep';
import { ReCaptcha } from './ReCaptcha';
import { RecaptchaConstants } from './RecaptchaConstants';

interface Props {
  /** Asks for the code and goes on; tells its failures itself. */
  handleValidatePhoneNumber: (phoneNumber: string, reCaptchaToken: string) => Promise<void>;
  handleInvalidPhoneNumber: () => void;
  submitButtonText: string;
  inputDescription: string;
  submitButtonTestId?: string;
}

/** Takes a phone number and proves that a person typed it. */
export const PhoneNumberForm = ({
  handleValidatePhoneNumber,
  handleInvalidPhoneNumber,
  submitButtonText,
  inputDescription,
  submitButtonTestId = 'phoneConfirmButton',
}: Props) => {
  const language = LanguageHelper.getCurrentLanguageCode();
  const country = LocalizationPhoneHelper.guessCountry(language);
  const [phoneText, setPhoneText] = useState(
    () => `+${LocalizationPhoneHelper.getCallingCode(language)}`,
  );
  const [isCaptchaShown, setCaptchaShown] = useState(false);
  const [isBusy, setBusy] = useState(false);

  const handleConfirm = () => {
    if (isBusy) return;
    if (PhoneParser.parsePhoneNumber(phoneText, country)) {
      setBusy(true);
      setCaptchaShown(true);
    } else handleInvalidPhoneNumber();
  };

  const handleToken = async (token: string) => {
    setCaptchaShown(false);
    const phoneNumber = PhoneParser.parsePhoneNumber(phoneText, country);
    try {
      if (phoneNumber) await handleValidatePhoneNumber(phoneNumber, token);
      else handleInvalidPhoneNumber();
    } finally {
      setBusy(false);
    }
  };

  const handleCaptchaError = () => {
    setCaptchaShown(false);
    setBusy(false);
    showFailure(
      st.helpers.errorHelpers.generalAlertTitle(),
      st.recaptcha.captchaError({ appName: Constants.APP_NAME }),
    );
  };

  return (
    <PhoneStep>
      {isCaptchaShown && (
        <ReCaptcha
          siteKey={RecaptchaConstants.SITE_KEY}
          captchaDomain={RecaptchaConstants.BASE_URL}
          onReceiveToken={handleToken}
          onError={handleCaptchaError}
        />
      )}
      <Text>{inputDescription}</Text>
      <PhoneInput
        phoneNumber={phoneText}
        handleChangePhoneNumber={setPhoneText}
        initialCountry={country}
        onSubmit={handleConfirm}
      />
      <View style={styles.button}>
        <PrimaryButton
          title={submitButtonText}
          onPress={handleConfirm}
          loading={isBusy}
          testID={submitButtonTestId}
        />
      </View>
      <Text variant="smSecondary">{st.screens.login.notificationDisclaimer()}</Text>
    </PhoneStep>
  );
};

const styles = StyleSheet.create({ button: { marginVertical: 16 } });
