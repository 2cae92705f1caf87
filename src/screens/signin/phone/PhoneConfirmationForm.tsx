/*
 * Holds the typed code and passes it on when the rider confirms, by button or by keyboard. An
 * empty field is caught here and marked as an error, without calling the handler.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { FormTextField } from '@/ui/fields/FormTextField';

interface Props {
  handlePressConfirm: (code: string) => void;
  isLoading: boolean;
}

const texts = st.screens.setPhoneNumberConfirm;

export const PhoneConfirmationForm = ({ handlePressConfirm, isLoading }: Props) => {
  const codeField = useRef<TextInput>(null);
  const [code, setCode] = useState('');
  const [isMissing, setMissing] = useState(false);

  const handleChange = (text: string) => {
    setCode(text);
    // Typing takes the warning away at once, not at the next confirmation.
    setMissing(false);
  };
  const handleSubmit = () => {
    // The keyboard's submit key also leads here, so a second submission is stopped in this place
    // and not just at the button.
    if (isLoading) return;
    // A wrong code is told by an alert, which gives the focus back to where it was.
    codeField.current?.focus();
    // Any text that isn't empty goes through as typed; its length and digits aren't checked here.
    if (code) handlePressConfirm(code);
    else setMissing(true);
  };

  return (
    <>
      <FormTextField
        ref={codeField}
        fieldKey="confirmCode"
        label={texts.verificationCode()}
        value={code}
        onChange={handleChange}
        error={isMissing ? texts.verificationCodeWarning() : undefined}
        touched={isMissing}
        autoFocus
        keyboardType="phone-pad"
        autoComplete="sms-otp"
        onSubmitEditing={handleSubmit}
      />
      <View style={styles.button}>
        <PrimaryButton
          title={st.common.buttonConfirm()}
          onPress={handleSubmit}
          loading={isLoading}
          testID="phoneVerifyButton"
        />
      </View>
    </>
  );
};

const styles = StyleSheet.create({ button: { marginTop: 16 } });
