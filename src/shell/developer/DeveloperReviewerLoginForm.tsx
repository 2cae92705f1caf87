/*
 * Collects a username and a password and hands them over together. It holds the texts and whether
 * a submit was tried; the request itself and its loading state belong to the parent.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { FormTextField } from '@/ui/fields/FormTextField';
import { FormWrapper } from '@/ui/fields/FormWrapper';

export interface TestCredentials {
  username: string;
  password: string;
}

interface Props {
  /** Called once both fields are filled in. */
  handlePressConfirm: (credentials: TestCredentials) => void;
  isLoading: boolean;
}

const texts = st.screens.developerReviewerLogin;

export const DeveloperReviewerLoginForm = ({ handlePressConfirm, isLoading }: Props) => {
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  // Set at the first submit and never taken back. The errors are worked out from the start, but
  // the fields count as touched only from then on.
  const [isSubmitted, setSubmitted] = useState(false);

  // Runs for the button and for the password field's submit key alike. With the name 'a' and no
  // password, only the password has an error and the callback isn't called. Nothing is trimmed, so
  // a single blank counts as filled in.
  const handleSubmit = () => {
    setSubmitted(true);
    if (username && password) handlePressConfirm({ username, password });
  };

  return (
    <FormWrapper style={styles.form}>
      <FormTextField
        fieldKey="testUser"
        label={texts.username()}
        value={username}
        onChange={setUsername}
        error={username ? undefined : texts.usernameWarning()}
        touched={isSubmitted}
        autoCapitalize="none"
        autoCorrect={false}
      />
      <FormTextField
        fieldKey="testPassword"
        label={texts.password()}
        value={password}
        onChange={setPassword}
        error={password ? undefined : texts.passwordWarning()}
        touched={isSubmitted}
        secureTextEntry
        onSubmitEditing={handleSubmit}
      />
      <PrimaryButton
        title={st.screens.login.loginLabel()}
        onPress={handleSubmit}
        loading={isLoading}
        testID="developerLogInButton"
      />
    </FormWrapper>
  );
};

const styles = StyleSheet.create({ form: { gap: 20 } });
