import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AuthType } from '@/app/configuration/AuthType';
import { Constants } from '@/app/configuration/Constants';
import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { useAction } from '@/ui/state/useAction';

interface SsoProps {
  /** Tells the button when it is busy. */
  handleSsoLoginPress: (setLoading: (isLoading: boolean) => void) => Promise<void>;
}
interface StandardProps {
  handleLoginPress: () => void;
  handleRegisterPress: () => void;
}
export type LoginButtonsProps = { authType: AuthType } & SsoProps & StandardProps;

const texts = st.screens.login;

/** The ways to sign in that the agency offers. */
export const LoginButtons = ({ authType, ...handlers }: LoginButtonsProps) =>
  authType === AuthType.SSO ? (
    <SsoLoginButton {...handlers} />
  ) : (
    <StandardLoginButton {...handlers} />
  );

const SsoLoginButton = ({ handleSsoLoginPress }: SsoProps) => {
  const [isLoading, setLoading] = useState(false);
  const { run } = useAction(() => handleSsoLoginPress(setLoading));
  const ssoProvider = Constants.SSO_PROVIDER_NAME ?? '<SSO_PROVIDER_NAME not set>';
  return (
    <PrimaryButton
      title={texts.ssoLoginLabel({ ssoProvider })}
      onPress={run}
      loading={isLoading}
      testID="ssoLoginButton"
    />
  );
};

const StandardLoginButton = ({ handleLoginPress, handleRegisterPress }: StandardProps) => (
  <View style={styles.buttons}>
    <PrimaryButton title={texts.loginLabel()} onPress={handleLoginPress} testID="loginButton" />
    <SecondaryButton title={texts.registerLabel()} onPress={handleRegisterPress} />
  </View>
);

const styles = StyleSheet.create({ buttons: { gap: 10 } });
