/*
 * Joins the field for the code with the buttons that ask for another one. A confirmed code runs
 * through `useAction`, whose running state goes back to the form as its loading state. A resend
 * takes a path of its own, ending in an announcement to the screen reader.
 */
import { StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { screenReader } from '@/device/screenReader';
import { VerificationMethod } from '@/domain/enumerations/VerificationMethod';
import { MINUTE } from '@/domain/time/units';
import { useAction } from '@/ui/state/useAction';
import { Text } from '@/ui/text/Text';
import { PhoneConfirmationForm } from './PhoneConfirmationForm';
import { PhoneStep } from './PhoneStep';
import { ResendCodeButton } from './ResendCodeButton';

interface Props {
  /** Verifies the code and goes on. */
  handleSubmit: (code: string) => Promise<void>;
  /** Answers false when it failed and the rider was told. */
  handleResend: (verificationMethod: VerificationMethod) => Promise<unknown>;
  /**
   * Shown above the field, and spoken again after a resend.
   */
  inputDescription: string;
  /**
   * Adds the button for a voice call above the one for a text message. Undefined counts as false,
   * so callers may pass a setting they haven't found.
   */
  enableCallForVerificationCode?: boolean;
}

const texts = st.screens.setPhoneNumberConfirm;

/** Takes the code that was sent, or sends another. */
export const ConfirmPhoneNumberForm = ({
  handleSubmit,
  handleResend,
  inputDescription,
  enableCallForVerificationCode = false,
}: Props) => {
  // `isRunning` covers the verification alone; a resend doesn't put the confirm button into its
  // loading state.
  const { isRunning, run } = useAction(handleSubmit);
  const resend = async (method: VerificationMethod) => {
    // Only a strict false means failure: a handler that resolves with nothing counts as having
    // sent the code. The text on screen doesn't change after a resend, so a rider who can't see it
    // is told by voice. After a failure this would contradict what the rider was just told.
    if ((await handleResend(method)) !== false) screenReader.announce(inputDescription);
  };

  return (
    <PhoneStep>
      <Text>{inputDescription}</Text>
      <PhoneConfirmationForm handlePressConfirm={run} isLoading={isRunning} />
      <View style={styles.resend}>
        <Text variant="secondary">{texts.trouble()}</Text>
        {enableCallForVerificationCode && (
          <ResendCodeButton
            handleResend={() => resend(VerificationMethod.Voice)}
            interval={MINUTE}
            linkText={texts.resendVoice()}
            inactiveText={texts.resendVoiceInactive()}
            icon="phone"
            activateInitially
          />
        )}
        <ResendCodeButton
          handleResend={() => resend(VerificationMethod.Sms)}
          interval={MINUTE}
          linkText={texts.resendSms()}
          inactiveText={texts.resendSmsInactive()}
          icon="comments"
        />
      </View>
    </PhoneStep>
  );
};

const styles = StyleSheet.create({ resend: { marginTop: 24 } });
