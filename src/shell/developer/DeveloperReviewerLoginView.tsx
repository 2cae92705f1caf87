/*
 * Signs a reviewer in with test credentials and moves on to the fitting screen. The form hands the
 * credentials to an action, which takes the organization from the global app, signs in and then
 * looks at the user to choose between home and the profile. Errors thrown on the way end up in
 * tellFailure, and the action's running state shows as the form's loading.
 */
import { View } from 'react-native';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { handleAuthError } from '@/app/errors/handleAuthError';
import { Sentry } from '@/app/errors/Sentry';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { KeyboardSafeScrollView } from '@/ui/guards/KeyboardSafeScrollView';
import { useAction } from '@/ui/state/useAction';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { LoginStyle } from '@/ui/theme/LoginStyle';
import { DeveloperReviewerLoginForm, type TestCredentials } from './DeveloperReviewerLoginForm';
import { signInAsReviewer } from './signInAsReviewer';

interface Props {
  handleNavigateReplaceRootHome: () => void;
  handleNavigateSetProfile: (params: { isOnboarding: boolean }) => void;
}

export const DeveloperReviewerLoginView = ({
  handleNavigateReplaceRootHome,
  handleNavigateSetProfile,
}: Props) => {
  const { isRunning, run: handlePressConfirm } = useAction(
    async (credentials: TestCredentials) => {
      // The first linked organization is the one used, however many there are. It is undefined
      // both when the global app isn't there and when its list is empty.
      const organization = AuthenticatorHelper.globalApp?.linkedOrganizations[0];
      if (!organization) {
        AlertHelper.alert('No organization was linked to the app');
        // Returns instead of throwing, so tellFailure isn't called on top of this alert.
        return;
      }

      // Has to be awaited: the user checked below is the one it fetches.
      await signInAsReviewer(organization, credentials);
      if (AuthenticatorHelper.isFullUser(AuthenticatorHelper.user)) {
        handleNavigateReplaceRootHome();
      } else {
        handleNavigateSetProfile({ isOnboarding: true });
      }
    },
    { onFailure: tellFailure },
  );

  return (
    <KeyboardSafeScrollView scrollViewProps={scrollViewProps}>
      <View style={LoginStyle.cellContainer}>
        <View style={LoginStyle.contentContainer}>
          <Text mv20 mr20>
            {st.screens.developerReviewerLogin.description()}
          </Text>
          <DeveloperReviewerLoginForm
            handlePressConfirm={handlePressConfirm}
            isLoading={isRunning}
          />
        </View>
      </View>
    </KeyboardSafeScrollView>
  );
};

/**
 * A function declaration, so it can be used above the place where it stands.
 */
function tellFailure(error: unknown): void {
  Sentry.captureMessage('Reviewer login failed');
  Sentry.setExtra('extra', error);
  handleAuthError(error);
}

const scrollViewProps = {
  keyboardDismissMode: 'on-drag',
  style: { flex: 1, backgroundColor: colors.gray4 },
} as const;
